import type { TouchSlop } from './touchSlop.types';

const knownInsets = new Set<string>();

// An unseen box behind the control takes the touches. Padding would fight the control's own style.
function addRule(inset: string) {
  if (knownInsets.has(inset) || typeof document === 'undefined') return;
  knownInsets.add(inset);
  const box = `content: ''; position: absolute; z-index: -1; inset: ${inset}`;
  const style = document.createElement('style');
  style.textContent = `[data-slop="${inset}"]::before { ${box} }`;
  document.head.append(style);
}

export const touchSlop: TouchSlop = (reach) => {
  const sides =
    typeof reach === 'number' ? [reach] : [reach.top, reach.right, reach.bottom, reach.left];
  const inset = sides.map((side) => `${-(side ?? 0)}px`).join(' ');
  addRule(inset);
  return { hitSlop: reach, dataSet: { slop: inset } };
};
