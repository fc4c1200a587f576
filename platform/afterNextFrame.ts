/**
 * Runs the task once what is being drawn has been shown. An effect alone is too early for that:
 * after a tap it runs before the frame.
 */
export function afterNextFrame(task: () => void) {
  requestAnimationFrame(() => setTimeout(task));
}
