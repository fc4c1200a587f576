import { isValidElement, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { backKey } from '@/platform/device/backKey';
import { defineStore } from '../defineStore';
import type { PickerConfig, PickerValue } from './PickerConfig';
import { ANIMATION_TYPES } from './panelAnimations';

type PanelAnimation = (typeof ANIMATION_TYPES)[keyof typeof ANIMATION_TYPES];

/** The drawn panel, as the root host registers it. */
interface RegisteredPanel {
  readonly isClosing: boolean;
  /** Plays the closing, then calls the store's `onClose`. */
  _onHide(): void;
  /** Cancels a pending close and plays the opening again. */
  _onShow(): void;
}

export interface PanelOptions {
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  backgroundDisabled?: boolean;
  animationType?: PanelAnimation | null;
  componentType?: 'Float' | null;
}

/** The one bottom or side panel above all screens, and the wheel picker. */
export class PanelStore {
  panelVisible = false;
  /** Neither a tap on the dimmed background nor the back key closes the panel. */
  backgroundDisabled = false;
  panel: RegisteredPanel | null = null;
  /** The captured poster that the share panel sends as an image file. */
  shareImageUri: string | null = null;
  style: StyleProp<ViewStyle> = null;
  contentStyle: StyleProp<ViewStyle> = null;
  /** A "Float" panel has no dimmed background, and touches beside it reach the screen. */
  componentType: 'Float' | null = null;
  /** Never null, so that the panel's own default (sliding up) applies. */
  animationType: PanelAnimation | undefined = ANIMATION_TYPES.SLIDE_UP;
  children: ReactElement | null = null;
  pickerVisible = false;
  /** Of the last picker, also after it has closed. */
  pickerType: 'birthday' | null = null;
  /** The last picker and its number. It stays when hidden, to be drawn while it slides out. */
  picker: { config: PickerConfig; opening: number } | null = null;

  #stopListeningToBackKey: (() => void) | null = null;
  #stopCancellingByBackKey: (() => void) | null = null;

  constructor() {
    defineStore<PanelStore>(this, {
      keeps: 'all',
      opaque: ['panel', 'children', 'picker'],
    });
  }

  /** Without options, an open panel keeps its settings and only its content changes. */
  show(content: ReactElement, options?: PanelOptions): void {
    // The pending close is about to be cancelled, and with it the reset of the old settings.
    // And what she opens beside a floating card must not float too.
    if (this.panel?.isClosing || this.componentType === 'Float') this.resetSettings();

    this.children = content;
    this.panelVisible = true;
    if (options) this.applySettings(options);
    this.panel?._onShow();

    this.#stopListeningToBackKey ??= backKey.listen(() => {
      // A panel that is sliding away has had its key; this one is for the screen.
      if (this.panel?.isClosing) return false;
      if (!this.backgroundDisabled) this.hide();
      return true;
    });
  }

  /**
   * Given a content, it acts only while that content shows. Any other argument is ignored, such as
   * the event that a button passes to its handler.
   */
  hide(content?: ReactElement): void {
    if (isValidElement(content) && content !== this.children) return;
    if (this.panel) this.panel._onHide();
    else this.onClose();
  }

  onClose(): void {
    this.children = null;
    this.panelVisible = false;
    this.resetSettings();
    this.#stopListeningToBackKey?.();
    this.#stopListeningToBackKey = null;
  }

  setPanelTag(panel: RegisteredPanel | null): void {
    this.panel = panel;
  }

  /** A picker that is already showing is replaced, and none of its actions runs. */
  showPickerWithConfig(config?: PickerConfig | null): void {
    if (!config) return;
    this.pickerType = config.pickerType ?? null;
    this.picker = { config, opening: (this.picker?.opening ?? 0) + 1 };
    this.pickerVisible = true;

    this.#stopCancellingByBackKey ??= backKey.listen(() => {
      this.cancelPicker();
      return true;
    });
  }

  /** Unlike the two buttons, it runs none of the picker's actions. */
  hidePicker(): void {
    this.pickerVisible = false;
    this.#stopCancellingByBackKey?.();
    this.#stopCancellingByBackKey = null;
  }

  confirmPicker(values: PickerValue[]): void {
    if (!this.pickerVisible) return;
    this.hidePicker();
    this.picker?.config.actions?.onConfirm?.(values);
  }

  cancelPicker(): void {
    if (!this.pickerVisible) return;
    this.hidePicker();
    this.picker?.config.actions?.onCancel?.();
  }

  private resetSettings(): void {
    this.applySettings({ animationType: ANIMATION_TYPES.SLIDE_UP });
  }

  private applySettings(options: PanelOptions): void {
    this.style = options.style ?? null;
    this.contentStyle = options.contentStyle ?? null;
    this.backgroundDisabled = options.backgroundDisabled ?? false;
    this.animationType = options.animationType ?? undefined;
    this.componentType = options.componentType ?? null;
  }
}
