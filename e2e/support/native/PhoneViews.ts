import type { ReactTestInstance as View } from 'react-test-renderer';

const TEXT_HOSTS = ['Text', 'TextInput'];
const BROKEN_VALUE = /undefined|NaN|Invalid Date/;

/** Does for the test renderer's tree what a phone would: it measures views and refuses texts. */
export class PhoneViews {
  private readonly laidOut = new WeakSet<View>();
  /** A screen that stays below the others answers for its texts once, not under every route. */
  private readonly blamed = new WeakSet<View>();

  constructor(
    private readonly root: () => View,
    private readonly size: { width: number; height: number },
  ) {}

  /** Texts outside a `Text`, and those that show a missing value. */
  takeTextFaults(): string[] {
    const faults: string[] = [];
    const read = (view: View, host: string) => {
      const nearestHost = typeof view.type === 'string' ? view.type : host;
      const isBare = !TEXT_HOSTS.includes(nearestHost);
      for (const child of view.children) {
        if (typeof child !== 'string') read(child, nearestHost);
        else if ((isBare || BROKEN_VALUE.test(child)) && !this.blamed.has(view)) {
          this.blamed.add(view);
          faults.push(`"${child}" ${isBare ? 'is outside a Text' : 'shows'}, in ${placeOf(view)}`);
        }
      }
    };
    read(this.root(), '');
    return faults;
  }

  /**
   * Gives each new view that asks for its size the window's, and tells how many there were.
   * Without a size, lists stay at their first rows.
   */
  layOut(): number {
    const { width, height } = this.size;
    const fresh = this.root()
      .findAll((view) => typeof view.type === 'string' && !this.laidOut.has(view))
      .filter(({ props }) => props.onLayout || props.onContentSizeChange);
    for (const view of fresh) {
      this.laidOut.add(view);
      const { onLayout, onContentSizeChange } = view.props;
      onLayout?.({ nativeEvent: { layout: { x: 0, y: 0, width, height } }, persist() {} });
      // A field has a handler of the same name, which takes an event.
      if (String(view.type) !== 'TextInput') onContentSizeChange?.(width, height);
    }
    return fresh.length;
  }
}

/** The nearest components around a view, innermost first. */
function placeOf(view: View) {
  const names = new Set<string>();
  for (let outer: View | null = view; outer && names.size < 6; outer = outer.parent) {
    const { displayName, name } = outer.type as { displayName?: string; name?: string };
    if (displayName || name) names.add(displayName || name || '');
  }
  return [...names].join(' < ');
}
