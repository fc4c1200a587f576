import { useEffect, useState } from 'react';
import type { ViewToken } from 'react-native';
import { appState } from '@/platform/device/appState';
import { VideoController } from '../video/VideoController';
import { VideoManager } from '../video/VideoManager';

const AUTO_PLAY_MS = 1500;

export type PageVideos = ReturnType<typeof createPageVideos>;

function createPageVideos() {
  const [top, brand] = [new VideoController(), new VideoController()];
  const manager = new VideoManager();
  manager.registerVideo(top, { autoPlayDelay: AUTO_PLAY_MS });
  manager.registerVideo(brand);
  const wasSeen = new Map<VideoController, boolean>();

  /** The first report only tells where things stand. */
  function follow(video: VideoController, isSeen: boolean) {
    const hasChanged = wasSeen.get(video) === !isSeen;
    wasSeen.set(video, isSeen);
    if (hasChanged && isSeen) manager.focusVideo(video);
    else if (hasChanged) manager.leaveVideo(video);
  }

  function onViewableItemsChanged({ viewableItems }: { viewableItems: ViewToken[] }) {
    const sections = viewableItems.map(({ item }) => item);
    follow(top, sections.includes('ProductSwiper'));
    follow(brand, sections.includes('ProductBrandVideo'));
  }

  return { top, brand, manager, onViewableItemsChanged };
}

/** The page's two videos. The product's starts by itself soon after this is first drawn. */
export function usePageVideos(navigation: { isFocused(): boolean }): PageVideos {
  const [videos] = useState(createPageVideos);
  const { manager } = videos;

  useEffect(() => manager.startTimer(), [manager]);
  useEffect(
    () =>
      appState.listen((status) => {
        if (status !== 'active') manager.leavePlayingVideo();
        // Back from a payment app, the page is covered: the video would only be heard.
        else if (navigation.isFocused()) manager.focusPendingVideo();
      }),
    [manager, navigation],
  );
  return videos;
}
