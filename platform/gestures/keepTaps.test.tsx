/*
 * Plays touches, scrolls and typing through React Native's own renderer, against a phone made of
 * plain objects, to see which taps survive `keepTaps`. Drawing fills `drawn` with the tree and
 * `handles` with the targets for events; `say` then sends an event through `tell`, the handler
 * that the renderer has registered. Each test starts with a `draw` into the same root, and what
 * `keepTaps` remembers lives on from one test to the next.
 */
import { act } from 'react';
import { ScrollView, TextInput, View } from 'react-native';
import { keepTaps } from './keepTaps';

// The toolkit's own, which the preset replaces: its renderer decides whose a touch is.
jest.unmock('react-native/Libraries/Components/ScrollView/ScrollView');
jest.unmock('react-native/Libraries/Components/TextInput/TextInput');
jest.unmock('react-native/Libraries/Components/View/View');
jest.unmock('react-native/Libraries/Components/View/ViewNativeComponent');
jest.unmock('react-native/Libraries/NativeComponent/NativeComponentRegistry');
jest.unmock('react-native/Libraries/ReactNative/RendererProxy');

interface Node {
  tag: number;
  props: { testID?: string };
  children: Node[];
}

let drawn: Node[] = [];
/** Also of views that have gone: a finger ends where it began. */
const handles: { [testID: string]: object } = {};
let tell: (handle: object, event: string, nativeEvent: object) => void;

/** The views as the phone holds them: the renderer hands over copies, and the last ones count. */
const phone = {
  registerEventHandler: (handler: typeof tell) => {
    tell = handler;
  },
  createNode(tag: number, _kind: string, _root: number, props: Node['props'], handle: object) {
    if (props.testID) handles[props.testID] = handle;
    return { tag, props, children: [] };
  },
  // A copy keeps its tag, so the tag tells which view it is where the object itself can't.
  cloneNodeWithNewChildren: (node: Node, children: Node[] = []) => ({ ...node, children }),
  cloneNodeWithNewProps: (node: Node, props: object) => ({
    ...node,
    props: { ...node.props, ...props },
  }),
  createChildSet: () => [],
  appendChild: (parent: Node, child: Node) => parent.children.push(child),
  appendChildToSet: (set: Node[], child: Node) => set.push(child),
  completeRoot: (_root: number, set: Node[]) => {
    drawn = set;
  },
  setIsJSResponder() {},
};
// The renderer takes its native functions from this global as it loads, so it has to be set before
// the first `draw`.
Object.assign(globalThis, { nativeFabricUIManager: phone });

const withAll = (nodes: Node[]): Node[] =>
  nodes.flatMap((node) => [node, ...withAll(node.children)]);
const find = (isIt: (node: Node) => boolean) => withAll(drawn).find(isIt);

jest.mock('react-native/src/private/webapis/dom/nodes/specs/NativeDOM', () => ({
  linkRootNode: () => ({}),
  // A view counts as connected while its tag is in the tree drawn last.
  isConnected: ({ tag }: Node) => !!find((node) => node.tag === tag),
  // In the DOM's terms 16 says that the second node lies inside the first, and 1 that they share
  // no tree. Here 1 covers every other relation, as `keepTaps` asks only whether one contains the
  // other.
  compareDocumentPosition(outer: Node, inner: Node) {
    const now = find(({ tag }) => tag === outer.tag);
    return now && withAll(now.children).some(({ tag }) => tag === inner.tag) ? 16 : 1;
  },
}));

const { renderElement } = jest.requireActual('react-native/Libraries/ReactNative/RendererProxy');

const onTap = jest.fn();
const tappable = { onStartShouldSetResponder: () => true, onResponderRelease: onTap };

/**
 * Another `label` changes the key, so the inner view is replaced while the tappable one around it
 * stays.
 */
const draw = (label = 'label') =>
  act(() =>
    renderElement({
      rootTag: 1,
      element: (
        <View {...keepTaps}>
          <ScrollView testID="page">
            <ScrollView testID="banner" />
            <ScrollView testID="row">
              <View testID="garment" {...tappable} />
            </ScrollView>
            <View {...tappable}>
              <View key={label} testID={label} />
            </View>
            <TextInput testID="field" />
          </ScrollView>
        </View>
      ),
    }),
  );

const say = (event: string, testID: string, nativeEvent = {}) =>
  act(() => tell(handles[testID] as object, event, nativeEvent));

/** One finger or more, of which one or more have just come or gone. */
const touch = (event: 'Start' | 'End', testID: string, touches: number[], changed: number[]) => {
  // All fingers share one place and time: the tests vary only which are down and on what.
  const finger = (identifier: number) => ({ identifier, pageX: 0, pageY: 0, timestamp: 1 });
  say(`topTouch${event}`, testID, {
    touches: touches.map(finger),
    changedTouches: changed.map(finger),
  });
};

beforeEach(() => {
  onTap.mockClear();
  draw();
});

// The row and the page hold the garment, so their scrolls may take its touch. The banner holds
// neither target: its scroll is stopped and the tap counts.
test.each([
  ['label', 'banner', 1],
  ['label', 'row', 1],
  ['label', 'page', 0],
  ['garment', 'banner', 1],
  ['garment', 'row', 0],
  ['garment', 'page', 0],
])('on the %s, while the %s scrolls: %i taps', (target, scrolling, taps) => {
  touch('Start', target, [1], [1]);
  say('topScroll', scrolling);
  touch('End', target, [], [1]);
  expect(onTap).toHaveBeenCalledTimes(taps);
});

test('a list that she scrolls takes the touch, also from a button that was redrawn under her finger', () => {
  touch('Start', 'label', [1], [1]);
  draw('new label');
  // The view she touched is no longer connected, so nobody can tell whether the page held it, and
  // the scroll may claim the touch.
  say('topScroll', 'page');
  touch('End', 'new label', [], [1]);
  expect(onTap).not.toHaveBeenCalled();
});

test('the first tap after typing counts, also after two fingers have left at once', () => {
  touch('Start', 'garment', [1], [1]);
  touch('Start', 'garment', [1, 2], [2]);
  touch('End', 'garment', [], [1, 2]);
  // What the first gesture counted as doesn't matter here, only that it leaves no finger behind.
  onTap.mockClear();

  // No finger is down, so this claim has to be stopped, or the field would take the touch that
  // follows.
  say('topSelectionChange', 'field');
  touch('Start', 'label', [1], [1]);
  touch('End', 'label', [], [1]);
  expect(onTap).toHaveBeenCalledTimes(1);
});

test('the first tap counts after a button has gone from under her finger', () => {
  touch('Start', 'label', [1], [1]);
  draw('new label');
  touch('End', 'label', [], [1]);
  onTap.mockClear();

  // The label that has gone is still remembered as touched and isn't connected. Only the number of
  // active touches, now 0, keeps the banner from claiming.
  say('topScroll', 'banner');
  touch('Start', 'garment', [1], [1]);
  touch('End', 'garment', [], [1]);
  expect(onTap).toHaveBeenCalledTimes(1);
});
