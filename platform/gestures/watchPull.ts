import { MOUSE_SLACK } from './dragByMouse';

interface PullHandlers {
  /** Follows drags to the left and right instead. Leftward distances are negative. */
  isSideways?: boolean;
  /** Asked when a finger or the mouse goes down. */
  canStart(event: MouseEvent | TouchEvent): boolean;
  /** The drag has begun. */
  onStart?(): void;
  /** Sideways, the mouse's distance counts from where its slack ends, so that nothing jumps. */
  onMove(distance: number): void;
  /** The whole way, or 0 when the browser broke the pull off. */
  onEnd(distance: number): void;
}

/** A finger's shorter movement is still a tap. */
const FINGER_SLACK = 6;

const pointOf = (event: MouseEvent | TouchEvent) => ('touches' in event ? event.touches[0] : event);

/** Follows downward drags on a page element, by touch or mouse. Returns the remover. */
export function watchPull(element: HTMLElement, handlers: PullHandlers) {
  const { isSideways, canStart, onStart, onMove, onEnd } = handlers;
  let start: { x: number; y: number } | undefined;
  /** Set once the drag has turned out to be a pull. */
  let distance: number | undefined;
  let lead = 0;

  function down(event: MouseEvent | TouchEvent) {
    const point = pointOf(event);
    const isMain = 'touches' in event ? event.touches.length === 1 : event.button === 0;
    if (!point || !isMain || !canStart(event)) return;
    start = { x: point.clientX, y: point.clientY };
    // A touch goes on and ends where it began, also when that view has left the page meanwhile.
    event.target?.addEventListener('touchmove', moveOutside);
    event.target?.addEventListener('touchend', letGo);
    event.target?.addEventListener('touchcancel', breakOff);
  }

  function move(event: MouseEvent | TouchEvent) {
    const point = pointOf(event);
    if (!start || !point) return;
    const across = point.clientX - start.x;
    const downward = point.clientY - start.y;
    if (distance === undefined) {
      const isMouse = !('touches' in event);
      const [width, height] = [Math.abs(across), Math.abs(downward)];
      if (Math.max(width, height) < (isMouse ? MOUSE_SLACK : FINGER_SLACK)) return;
      // Upward it is a scroll, sideways a pager's swipe.
      const isOurs = isSideways ? width > height : downward >= width;
      if (!isOurs) return finish(0);
      lead = isSideways && isMouse ? MOUSE_SLACK * Math.sign(across) : 0;
      onStart?.();
    }
    distance = isSideways ? across : Math.max(0, downward);
    if (event.cancelable) event.preventDefault();
    onMove(distance - lead);
  }

  /** Of a view that has gone, the element hears nothing more. */
  function moveOutside(event: Event) {
    if (!element.contains(event.target as Node)) move(event as TouchEvent);
  }

  function finish(reached: number) {
    if (!start) return;
    const wasPull = distance !== undefined;
    start = distance = undefined;
    if (wasPull) onEnd(reached);
  }

  const letGo = () => finish(distance ?? 0);
  const breakOff = () => finish(0);

  const watch = new AbortController();
  const options = { capture: true, passive: false, signal: watch.signal };
  element.addEventListener('touchstart', down, { ...options, passive: true });
  element.addEventListener('touchmove', move, options);
  element.addEventListener('mousedown', down, options);
  // The mouse may leave the element on its way.
  window.addEventListener('mousemove', move, options);
  window.addEventListener('mouseup', letGo, options);
  return () => {
    watch.abort();
    start = undefined;
  };
}
