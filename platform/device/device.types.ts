export interface Device {
  os: 'ios' | 'android' | 'web';
  /** The platform as the service and its JSON keys know it: a browser counts as Android. */
  serviceOS: 'ios' | 'android';
  /** As the maker writes it, capitals included; empty when unknown. */
  brand: string;
  isPad: boolean;
}
