/** A disc that fills its parent as it fades, again and again. */
export interface PulseProps {
  size: number;
  color: string;
}

export const PULSE_MS = 1000;
