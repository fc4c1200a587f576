import type { ReactTestInstance as View } from 'react-test-renderer';

const TEXT_HOSTS = ['Text', 'TextInput'];
/** What she would see of a screen, and a test renderer draws. */
const SEEN_HOSTS =
  /^(Text|TextInput|Image|NativeWebView|ActivityIndicator|ViewManagerAdapter_\w+|RNSVG\w+)$/;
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

  /** Whether the screen in front shows anything beside its title. */
  hasContent(): boolean {
    const screen = this.root()
      .findAll(({ type }) => String(type) === 'RNSScreen')
      .at(-1);
    const shows = (view: View | string): boolean =>
      typeof view === 'string'
        ? view.trim() !== ''
        : nameOf(view) !== 'NavigationBar' &&
          (SEEN_HOSTS.test(String(view.type)) || view.children.some(shows));
    return !screen || shows(screen);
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

function nameOf({ type }: View) {
  const { displayName, name } = type as { displayName?: string; name?: string };
  return displayName || name;
}

/** The nearest components around a view, innermost first. */
function placeOf(view: View) {
  const names = new Set<string>();
  for (let outer: View | null = view; outer && names.size < 6; outer = outer.parent) {
    const name = nameOf(outer);
    if (name) names.add(name);
  }
  return [...names].join(' < ');
}
