import type { View } from 'react-native';

/**
 * Turns a mounted view into a PNG picture and answers its address, scheme included: "file:" on a
 * phone, "data:" in a browser. Android can capture only a view with `collapsable={false}`.
 */
export type CaptureView = (view: View) => Promise<string>;
