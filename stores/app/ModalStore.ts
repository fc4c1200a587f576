import { isValidElement, type ReactNode } from 'react';
import { defineStore } from '../defineStore';

/** The one modal layer above all screens. */
export class ModalStore {
  modalVisible = false;
  /** The back key may close the modal. */
  isAllowCancel = true;
  /** The route whose page view was recorded last. */
  currentRoute: string | null = null;
  animationType: 'none' | 'fade' = 'none';
  children: ReactNode = null;
  /** Changes whenever the content does, and so tells two alerts in a row apart. */
  contentKey = 0;

  constructor() {
    defineStore<ModalStore>(this, {
      keeps: 'all',
      opaque: ['children'],
    });
  }

  show(content: ReactNode, allowCancel = true): void {
    this.setContent(content);
    this.isAllowCancel = allowCancel;
    if (content) this.modalVisible = true;
  }

  fadeShow(content: ReactNode): void {
    this.setContent(content);
    if (!content) return;
    this.modalVisible = true;
    this.animationType = 'fade';
  }

  /**
   * Given a content, it acts only while that content shows. Any other argument is ignored, such as
   * the event that a button passes to its handler.
   */
  hide(content?: ReactNode): void {
    if (isValidElement(content) && content !== this.children) return;
    this.setContent(null);
    this.modalVisible = false;
    this.animationType = 'none';
    // `fadeShow` doesn't set it: a photo viewer would inherit the lock of a progress view.
    this.isAllowCancel = true;
  }

  setModalVisible(visible: boolean): void {
    this.modalVisible = visible;
  }

  private setContent(content: ReactNode): void {
    if (content !== this.children) this.contentKey += 1;
    this.children = content;
  }
}
