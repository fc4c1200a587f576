/** A hand that clicks in a hurry strays, and so does a finger: up to here a browser takes it for a tap. */
const SLACK = 15;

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
      const across = Math.abs(x - start.clientX);
      const along = Math.abs(y - start.clientY);
      isDrag = isFollowed || Math.max(across, along) >= SLACK;
      const taker = isDrag && !isFollowed && across > along ? findTaker(start.target) : undefined;
      if (taker?.isRow) row = { view: taker.view, place: taker.view.scrollLeft + x };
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
