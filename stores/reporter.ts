import type { Me } from './records';

interface Reporter {
  onEvent(event: { id: string; label?: string; attributes?: Record<string, unknown> }): void;
  profileSet(properties: Record<string, unknown>): void;
  bindSensors(customer: Me): void;
  unBindSensors(): void;
}

/** What the stores tell the analytics, which lie above them. Start-up fills it. */
export const reporter: Reporter = {
  onEvent() {},
  profileSet() {},
  bindSensors() {},
  unBindSensors() {},
};
