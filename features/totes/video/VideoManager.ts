import { TimerController } from './TimerController';
import type { VideoController } from './VideoController';

/** The rules between the videos of one screen: one plays at most, and only while she can see it. */
export class VideoManager {
  private readonly videos = new Set<VideoController>();
  private readonly countdowns = new Map<VideoController, TimerController>();
  /** They resume together: when the app is back, or when the video that interrupted them ends. */
  private readonly pending = new Set<VideoController>();

  registerVideo(video: VideoController, { autoPlayDelay }: { autoPlayDelay?: number } = {}) {
    this.videos.add(video);
    if (autoPlayDelay === undefined) return;
    const start = () => video.player.current && this.playVideo(video, 'byItself');
    this.countdowns.set(video, new TimerController(autoPlayDelay, start));
  }

  /** Starts the countdowns, and returns the function that stops them. */
  startTimer() {
    for (const countdown of this.countdowns.values()) countdown.restart();
    return () => {
      for (const countdown of this.countdowns.values()) countdown.end();
    };
  }

  playVideo(video: VideoController, cause?: Parameters<VideoController['playVideo']>[0]) {
    video.playVideo(cause);
    this.countdowns.get(video)?.end();
    for (const other of this.othersThan(video)) other.pauseVideo();
  }

  toggleVideo(video: VideoController) {
    if (video.paused) this.playVideo(video);
    else video.pauseVideo();
  }

  /** It comes back into view. Paging back starts it, however it had stopped. */
  focusVideo(video: VideoController, { byPaging = false } = {}) {
    if (byPaging && video.isLeftVideo) {
      video.isLeavePending = true;
      video.isLeftVideo = false;
    }
    if (!video.isLeavePending || video.isLeftVideo || !video.paused || video.isUserPaused) return;

    const countdown = this.countdowns.get(video);
    if (!countdown || countdown.isTimerEnd) return this.playVideo(video, 'byItself');
    countdown.restart();
    video.isLeavePending = false;
  }

  /** It goes out of view. Tells whether it will resume. */
  leaveVideo(video: VideoController, { byPaging = false } = {}): boolean {
    if (byPaging) video.isLeftVideo = true;
    if (video.isLeavePending || video.isUserPaused || !video.player.current) return false;

    const countdown = this.countdowns.get(video);
    const wasToPlay = !!countdown?.isRunning || video.waitingPlay === 'byItself';
    video.isLeavePending = !byPaging && (wasToPlay || !video.paused);
    countdown?.end();
    video.pauseVideo();
    return video.isLeavePending;
  }

  /** The screen is covered, or the app leaves the foreground. */
  leavePlayingVideo() {
    for (const video of this.videos) if (this.leaveVideo(video)) this.pending.add(video);
  }

  focusPendingVideo() {
    for (const video of this.pending) this.focusVideo(video);
    this.pending.clear();
  }

  onVideoStartPlay(video: VideoController) {
    for (const other of this.othersThan(video)) {
      if (other.paused) continue;
      this.leaveVideo(other);
      this.pending.add(other);
    }
    video.onStartPlay();
  }

  onVideoEnd(video: VideoController) {
    video.onEnd();
    this.focusPendingVideo();
  }

  private othersThan(video: VideoController) {
    return [...this.videos].filter((other) => other !== video);
  }
}
