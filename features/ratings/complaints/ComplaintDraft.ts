import xor from 'lodash/xor';
import { makeAutoObservable, observable } from 'mobx';
import type { Photo } from '@/common/photos/Photo';
import { uploadImages } from '@/common/photos/uploadImages';

export const MOST_PHOTOS = 5;

/** What is wrong with one garment. */
export interface ServiceComplaintChoice {
  issues: readonly string[];
  /** An upload that ends later still writes its address into its photo. */
  photos: readonly Photo[];
  description: string;
}

/** One opening of the complaint panel. Closing it drops all that "确认" didn't take. */
export class ComplaintDraft implements ServiceComplaintChoice {
  issues: readonly string[];
  photos: readonly Photo[];
  description: string;

  constructor(saved?: ServiceComplaintChoice) {
    this.issues = saved?.issues ?? [];
    this.photos = saved?.photos ?? [];
    this.description = saved?.description ?? '';
    makeAutoObservable(
      this,
      { issues: observable.ref, photos: observable.ref, description: false },
      { autoBind: true },
    );
  }

  /** A smell can't be photographed. */
  private get needsPhotos() {
    return this.issues.some((issue) => issue !== 'smelled');
  }

  get waitsForUploads(): boolean {
    return this.needsPhotos && this.photos.some(({ upload_url }) => !upload_url);
  }

  toggle(issue: string) {
    this.issues = xor(this.issues, [issue]);
  }

  write(text: string) {
    this.description = text;
  }

  /** After a failed upload the photo keeps its spinner, until she deletes it and picks it again. */
  addPhotos(picked: readonly Photo[]) {
    for (const file of picked) {
      if (this.photos.some(({ uri }) => uri === file.uri)) continue;
      const photo = observable<Photo>({ ...file, upload_url: null });
      this.photos = [...this.photos, photo];
      uploadImages([photo.uri], ([address]) => {
        photo.upload_url = address;
      });
    }
  }

  deletePhoto({ uri }: Photo) {
    this.photos = this.photos.filter((photo) => photo.uri !== uri);
  }

  findProblem(): string | null {
    if (this.issues.length === 0) {
      if (this.photos.length > 0) return '请选择质量问题';
      return this.description ? null : '请先选择问题选项';
    }
    return this.needsPhotos && this.photos.length < 2 ? '请上传至少2张照片' : null;
  }
}
