/*
 * Draws a picture link for a product list. The cell sets the width, the picture's proportions set
 * the height, and a press goes to openLink rather than back to the list.
 */
import { openLink } from '../../links/openLink';
import type { AppNavigation } from '../../navigation/AppNavigation';
import { AppImage } from '../../ui/pictures/AppImage';
import { CardFrame, type CardPlace } from '../card/CardFrame';
import { getCardWidth } from '../card/cardGeometry';
import type { BannerEntry } from '../list/ListItem';

/**
 * Only the ratio counts: a card 93 wide gets a picture 93 / 186 * 382 = 191 high.
 */
const PICTURE = { width: 186, height: 382 };

interface Props extends CardPlace {
  banner?: BannerEntry | null;
  /**
   * Without it a tap does nothing, though the card still dims.
   */
  navigation?: AppNavigation;
}

/** A banner among the products. It opens its link itself. */
export function BannerItem({ banner, navigation, ...place }: Props) {
  const width = getCardWidth(place.style);
  return (
    <CardFrame
      {...place}
      label="活动"
      testID="feed-banner"
      dimsWhenPressed
      onPress={() => navigation && openLink({ url: banner?.link, navigation })}
    >
      <AppImage
        source={{ uri: banner?.image_url }}
        unCompress
        style={{ flexGrow: 1, width, height: (width / PICTURE.width) * PICTURE.height }}
      />
    </CardFrame>
  );
}
