/** A shorter movement is still a tap. */
const START_DISTANCE = 6;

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
  let row: { view: Element; offset: number } | undefined;

  function down(event: MouseEvent) {
    start = event;
    isDrag = false;
  }

  function move(event: MouseEvent) {
    if (!start || event.buttons !== 1) return;
    const across = event.clientX - start.clientX;
    const [width, height] = [Math.abs(across), Math.abs(event.clientY - start.clientY)];
    if (!isDrag) {
      if (Math.max(width, height) < START_DISTANCE) return;
      isDrag = true;
      const taker = width > height && !event.defaultPrevented ? findTaker(start.target) : undefined;
      if (taker?.isRow) row = { view: taker.view, offset: taker.view.scrollLeft };
    }
    if (row) row.view.scrollLeft = row.offset - across;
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
