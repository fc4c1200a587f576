/**
 * A hand that clicks in a hurry strays, and so does a finger: up to here a browser takes it for a tap.
 * What follows the mouse does so from here, however far the first step went.
 */
export const MOUSE_SLACK = 15;

/** What a sideways drag from there moves: a row that scrolls, or a view that follows fingers itself. */
export function findTaker(target: EventTarget | null, frame?: Element) {
  for (let view = target as Element | null; view && view !== frame; view = view.parentElement) {
    const { overflowX, touchAction } = getComputedStyle(view);
    const isRow = /auto|scroll/.test(overflowX) && view.scrollWidth > view.clientWidth;
    if (isRow || touchAction === 'none') return { view, isRow };
  }
}

/**
 * Lets the mouse drag what scrolls sideways, as a finger does, in the whole window. What it has dragged,
 * in any direction, isn't tapped. A view with a mouse's ways of its own keeps them.
 */
export function dragByMouse() {
  let start: MouseEvent | undefined;
  let isDrag = false;
  let row: { view: Element; place: number } | undefined;

  function down(event: MouseEvent) {
    start = event;
    isDrag = false;
  }

  function move(event: MouseEvent) {
    if (!start || event.buttons !== 1) return;
    const { clientX: x, clientY: y, defaultPrevented: isFollowed } = event;
    if (!isDrag) {
      const across = x - start.clientX;
      const [width, height] = [Math.abs(across), Math.abs(y - start.clientY)];
      isDrag = Math.max(width, height) >= MOUSE_SLACK;
      const taker = isDrag && !isFollowed && width > height ? findTaker(start.target) : undefined;
      const from = start.clientX + MOUSE_SLACK * Math.sign(across);
      if (taker?.isRow) row = { view: taker.view, place: taker.view.scrollLeft + from };
    }
    if (row) row.view.scrollLeft = row.place - x;
  }

  function up() {
    start = row = undefined;
  }

  function click(event: MouseEvent) {
    // A key's click has no detail.
    if (isDrag && event.detail > 0) event.stopPropagation();
  }

  window.addEventListener('mousedown', down, true);
  window.addEventListener('mousemove', move);
  window.addEventListener('mouseup', up, true);
  window.addEventListener('click', click, true);
}
