/*
 * Holds what is being entered about one garment until it is confirmed, starting from the choice
 * saved before. Adding a photo starts its upload at once, and the address is written into the
 * photo when it arrives. Lists are replaced and never altered in place, so the saved choice keeps
 * its own lists.
 */
import isEqual from 'lodash/isEqual';
import xor from 'lodash/xor';
import { makeAutoObservable, observable } from 'mobx';
import type { Photo } from '@/common/photos/Photo';
import { uploadUntilDone } from '@/common/photos/uploadUntilDone';

export const MOST_PHOTOS = 5;

/** What is wrong with one garment. */
export interface ServiceComplaintChoice {
  issues: readonly string[];
  photos: readonly Photo[];
  description: string;
}

const NOTHING: ServiceComplaintChoice = { issues: [], photos: [], description: '' };

/** One opening of the complaint panel. Closing it drops all that "确认" didn't take. */
export class ComplaintDraft implements ServiceComplaintChoice {
  issues: readonly string[];
  photos: readonly Photo[];
  description: string;

  private readonly cancelUpload = new Map<string, () => void>();

  constructor(private readonly saved = NOTHING) {
    this.issues = saved.issues;
    this.photos = saved.photos;
    this.description = saved.description;
    // The methods are bound because callers pass them bare, as in onPress={draft.toggle}. The
    // description isn't observed, so typing causes no redraw. For the same reason isUnsaved stays
    // a plain getter: a cached value would miss a change of text.
    makeAutoObservable<this, 'saved' | 'cancelUpload'>(
      this,
      {
        issues: observable.ref,
        photos: observable.ref,
        description: false,
        saved: false,
        cancelUpload: false,
        isUnsaved: false,
      },
      { autoBind: true },
    );
  }

  /** A smell can't be photographed. */
  private get needsPhotos() {
    return this.issues.some((issue) => issue !== 'smelled');
  }

  get waitsForUploads(): boolean {
    return this.photos.some(({ upload_url }) => !upload_url);
  }

  get choice(): ServiceComplaintChoice {
    const { issues, photos, description } = this;
    return { issues, photos, description };
  }

  get isUnsaved(): boolean {
    return !isEqual(this.choice, this.saved);
  }

  toggle(issue: string) {
    // Adds a missing issue and removes a present one: "stained" turns ["smelled"] into ["smelled",
    // "stained"], and a second time back again.
    this.issues = xor(this.issues, [issue]);
  }

  write(text: string) {
    this.description = text;
  }

  addPhotos(picked: readonly Photo[]) {
    for (const file of picked) {
      // A photo picked again keeps its address and isn't uploaded twice. The list is read anew on
      // each pass, so a duplicate within one pick is skipped too.
      if (this.photos.some(({ uri }) => uri === file.uri)) continue;
      // The list is observed by reference only, so each photo must be observable itself for
      // waitsForUploads to notice its address.
      const photo = observable<Photo>({ ...file, upload_url: null });
      this.photos = [...this.photos, photo];
      const cancel = uploadUntilDone(photo.uri, (address) => {
        photo.upload_url = address;
      });
      this.cancelUpload.set(photo.uri, cancel);
    }
  }

  stopUploads() {
    // Entries are never removed, so a cancel function may run after its upload has ended, or
    // twice.
    for (const cancel of this.cancelUpload.values()) cancel();
  }

  deletePhoto({ uri }: Photo) {
    // Photos taken over from the saved choice have no upload in this draft.
    this.cancelUpload.get(uri)?.();
    this.photos = this.photos.filter((photo) => photo.uri !== uri);
  }

  /**
   * Null means that nothing is missing. A description alone is enough, but photos need an issue to
   * go with them.
   */
  findProblem(): string | null {
    if (this.issues.length === 0) {
      if (this.photos.length > 0) return '请选择质量问题';
      return this.description ? null : '请先选择问题选项';
    }
    // One photo passes for ["smelled"] but not for ["smelled", "stained"], since a single other
    // issue calls for two.
    return this.needsPhotos && this.photos.length < 2 ? '请上传至少2张照片' : null;
  }
}
