import type { QUERY_COLLECTION_HYBRID } from '@/api/groups/collections';
import type { Answer, Member } from '@/stores/records';
import { decodeOrKeep } from '../links/decodeOrKeep';
import type { AppNavigation } from '../navigation/AppNavigation';

/** A fashion topic: a collection, a link to a page, or a look theme. */
export type Topic = Member<Answer<typeof QUERY_COLLECTION_HYBRID, 'collection_hybrid'>, 'items'>;

/** From a campaign's link: with an `occasion`, the collections offer a button to join. */
export interface TopicCampaign {
  occasion?: string;
  /** The button's title, still percent-encoded. */
  button?: string;
}

function getJoinButton({ occasion, button }: TopicCampaign) {
  if (!occasion) return undefined;
  return { displayButton: { title: button ? decodeOrKeep(button) : '会员免费穿', occasion } };
}

export function openTopic(navigation: AppNavigation, topic: Topic, campaign?: TopicCampaign) {
  if (topic.__typename === 'LookTheme') {
    navigation.navigate('LookBooks', { id: topic.id, look_entrance: 'Home' });
    return;
  }
  if (topic.__typename !== 'BrowseCollection') return;

  if (topic.collection_type === 'link') {
    navigation.navigate('WebPage', {
      title: topic.title,
      uri: topic.link,
      shareThumbImage: topic.banner_photo_url,
      actions: topic.website_render_actions,
      collection: topic,
    });
    return;
  }
  navigation.navigate('Collection', {
    collection: topic,
    sort: topic.sort_key ?? '',
    ...(campaign && getJoinButton(campaign)),
  });
}
