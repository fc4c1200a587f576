import uniqBy from 'lodash/uniqBy';
import { makeAutoObservable, observable } from 'mobx';
import { uploadUntilDone } from '@/common/photos/uploadUntilDone';
import type { Maybe } from '@/stores/records';
import type { DraftPhoto, StyleTag } from '../DraftPhoto';
import { updateStickers } from '../postRules';

/** A post while she writes it, with the uploads of its photos. */
export class PostDraft {
  photos: readonly DraftPhoto[] = [];
  tags: readonly StyleTag[] = [];
  /** Her own words, without the topic's title. */
  content = '';
  /** Of the activity that a post takes part in, unless she has left that one. */
  offeredTopicId: Maybe<string> = null;
  leftTopicId: Maybe<string> = null;
  /** Whether the tagging screen has ever handed stickers back. */
  hasTagged = false;
  isPublished = false;
  /** She leaves it, and knows that it is lost. */
  isGivenUp = false;
  private readonly cancelUpload = new Map<string, () => void>();

  constructor() {
    makeAutoObservable<this, 'cancelUpload'>(
      this,
      { photos: observable.ref, tags: observable.ref, cancelUpload: false },
      { autoBind: true },
    );
  }

  get topicId() {
    return this.offeredTopicId === this.leftTopicId ? null : this.offeredTopicId;
  }

  /** The topic alone is nothing to lose. */
  get isUnsaved() {
    const hasInput = !!this.content || this.tags.length > 0 || this.photos.length > 0;
    return hasInput && !this.isPublished && !this.isGivenUp;
  }

  /** Returns the photos that are new. One that the draft holds already stays as it is. */
  addPhotos(picked: readonly DraftPhoto[]) {
    const added = uniqBy([...this.photos, ...picked], 'uri').slice(this.photos.length);
    this.photos = [...this.photos, ...added];
    for (const { uri } of added) {
      const cancel = uploadUntilDone(uri, (address) => this.setAddress(uri, address));
      this.cancelUpload.set(uri, cancel);
    }
    return added;
  }

  removePhoto({ uri }: DraftPhoto) {
    this.cancelUpload.get(uri)?.();
    this.photos = this.photos.filter((photo) => photo.uri !== uri);
  }

  updateStickers(tagged: readonly DraftPhoto[]) {
    this.photos = updateStickers(tagged, this.photos);
    this.hasTagged = true;
  }

  removePhotos(photos: readonly DraftPhoto[]) {
    photos.forEach(this.removePhoto);
  }

  stopUploads() {
    for (const cancel of this.cancelUpload.values()) cancel();
  }

  private setAddress(uri: string, upload_url: string) {
    this.photos = this.photos.map((photo) =>
      photo.uri === uri ? { ...photo, upload_url } : photo,
    );
  }
}
