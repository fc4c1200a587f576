import { makeAutoObservable } from 'mobx';
import type { VideoPlayerHandle } from '@/platform/views/VideoPlayer.types';

/** The state of one video. What it does beside others is up to `VideoManager`. */
export class VideoController {
  /** The view fills it, unless there is nothing to play. */
  readonly player: { current: VideoPlayerHandle | null } = { current: null };

  media: 'idle' | 'loading' | 'ready' | 'failed' = 'idle';
  paused = true;
  showPoster = true;
  ended = false;
  /** A play that waits for the media: one she asked for, or the countdown's. */
  waitingPlay: 'byHand' | 'byItself' | null = null;
  /** The player stopped by itself. Such a video stays stopped when she leaves and comes back. */
  isUserPaused = false;
  /** It resumes when it comes back into view. */
  isLeavePending = false;
  /** She has paged away from it. */
  isLeftVideo = false;

  constructor() {
    makeAutoObservable(this, { player: false });
  }

  get showLoading(): boolean {
    return this.waitingPlay !== null && this.media === 'loading';
  }

  get showPlayIcon(): boolean {
    return this.paused && !this.showLoading;
  }

  onLoadStart() {
    this.media = 'loading';
  }

  onReadyForDisplay() {
    this.media = 'ready';
    if (this.waitingPlay) this.playVideo();
  }

  onFail() {
    this.media = 'failed';
    this.pauseVideo();
  }

  playVideo(cause: NonNullable<VideoController['waitingPlay']> = 'byHand') {
    if (!this.player.current || !this.paused) return;
    if (this.media !== 'ready') {
      if (this.media === 'failed') this.player.current.rewind();
      this.waitingPlay = cause;
      return;
    }
    if (this.ended) this.player.current.rewind();
    this.onStartPlay();
  }

  pauseVideo() {
    this.paused = true;
    this.waitingPlay = null;
  }

  onStartPlay() {
    this.paused = false;
    this.ended = false;
    this.showPoster = false;
    this.waitingPlay = null;
    this.isUserPaused = false;
    this.isLeavePending = false;
  }

  onPauseVideo() {
    if (this.paused) return;
    this.paused = true;
    this.isUserPaused = true;
  }

  onEnd() {
    this.paused = true;
    this.ended = true;
    this.showPoster = true;
  }
}
