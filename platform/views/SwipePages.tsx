/*
 * Lays the pages side by side on a strip that follows a swipe. Moving shifts the strip's inline
 * style directly, without waiting for a drawing, and marks the neighbour as entering so that it
 * gets built and shown. Letting go glides the strip to that neighbour or back, and only after the
 * glide is the navigator told, whose new index then places the pages afresh.
 */
import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { findTaker } from '../gestures/dragByMouse';
import { type Turn, watchSwipe } from '../gestures/watchSwipe';
import { clip } from './clip';
import { unseen } from './unseen';

const GLIDE = { duration: 220, easing: 'ease-out' };

interface Props<Route> {
  routes: Route[];
  index: number;
  renderPage(route: Route): ReactNode;
  /** Called once the page that she swiped to has arrived. */
  onTurn(route: Route): void;
}

/** The pages of the top tabs in a browser. */
export function SwipePages<Route extends { key: string }>(props: Props<Route>) {
  const { routes, index, renderPage, onTurn } = props;
  const frame = useRef<View>(null);
  const strip = useRef<View>(null);
  /** The place of the page that a swipe is bringing in. */
  const [entering, setEntering] = useState<number>();
  // Places are only ever added, during drawing itself, so a page that has been built stays
  // mounted. An `undefined` or out-of-range entry does no harm, as no page has that place.
  const [built] = useState(() => new Set<number | undefined>());
  built.add(index).add(entering);

  const onMove = useEffectEvent((distance: number) => {
    // A positive distance uncovers the page on the left: from index 1, a distance of 40 gives 0.
    // Past either end there is no route, and the strip stays put.
    const neighbour = index - Math.sign(distance);
    setEntering(neighbour);
    elementOf(strip).style.transform = routes[neighbour] ? `translateX(${distance}px)` : '';
  });

  const arrive = useEffectEvent((route?: Route) => {
    if (route) onTurn(route);
    setEntering(undefined);
  });

  const onEnd = useEffectEvent((turn: Turn) => {
    const route = turn ? routes[index + turn] : undefined;
    const element = elementOf(strip);
    const from = element.style.transform || 'none';
    // A turn of 1 moves the strip to -100%, where the page placed at 100% fills the frame. Without
    // a route it goes back to 0.
    const to = `translateX(${route ? -100 * turn : 0}%)`;
    // The target is set before the glide, which has no `fill`: once it ends, the strip would
    // otherwise jump back to where she let go.
    element.style.transform = to;
    element.animate({ transform: [from, to] }, GLIDE).onfinish = () => arrive(route);
  });

  useEffect(() => {
    const element = elementOf(frame);
    // A swipe during a glide would have two writers for one transform, so it has to wait.
    const isGliding = () => elementOf(strip).getAnimations().length > 0;
    return watchSwipe(element, {
      canStart: ({ target }) => !isGliding() && !findTaker(target, element),
      onMove,
      onEnd,
    });
  }, []);

  // Once the index has changed, the new page sits at 0% and the strip's shift must go before the
  // paint, or the page would show one width off.
  useLayoutEffect(() => {
    if (entering === undefined || entering === index) elementOf(strip).style.transform = '';
  }, [entering, index]);

  return (
    <View ref={frame} style={[styles.fill, clip]}>
      <View ref={strip} style={styles.fill}>
        {routes.map((route, place) => (
          <View
            key={route.key}
            collapsable={false}
            aria-hidden={place !== index}
            style={[
              styles.page,
              { left: `${(place - index) * 100}%` },
              place !== index && place !== entering && unseen,
            ]}
          >
            {built.has(place) && renderPage(route)}
          </View>
        ))}
      </View>
    </View>
  );
}

// In a browser a view is its element.
const elementOf = (ref: { current: View | null }) => ref.current as unknown as HTMLElement;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { position: 'absolute', width: '100%', height: '100%' },
});
