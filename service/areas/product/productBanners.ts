/*
 * Holds the ready-made banners of the product page, keyed by where they are shown. Most are single
 * strips built by one helper; each position holds a list, and `activity_warm_up` carries two
 * banners.
 */
import type { Answer } from '../../core/Answer';
import { scene } from '../../pictures/addresses';
import { smallWarmUpStrip } from '../mall/mallWindow';

function strip(title: string, subtitle: string, width: number, height: number, variant: number) {
  const productIds = ['101', '102', '113'];
  // The size goes out twice, to the picture and in the answer, so both must come from the same
  // numbers.
  const image_url = scene({ productIds, width, height, title, subtitle, variant });
  return [{ title, image_url, width, height }];
}

/** By display position. */
export const productBanners: Record<string, Answer<'Banner'>[]> = {
  product_detail_activity_warm_up: strip('会员焕新月', '穿过喜欢，买下享6折', 750, 108, 1),
  product_detail_page_size_open_free_service: strip('开通raz', '每箱多选2件试穿', 686, 82, 2),
  product_detail_page_tote_open_free_service: strip('衣箱满了？', '开通raz，多选2件', 750, 90, 3),
  unsubscription_product_detail_advisor: strip('不知道怎么选？', '添加时尚顾问', 686, 136, 4),
  activity_warm_up: [
    {
      extra: 'mall_product_detail_photo_bottom',
      image_url: scene({
        productIds: ['101', '102', '113'],
        width: 750,
        height: 108,
        title: '周五20点开抢',
        subtitle: '喜欢的先加购',
        variant: 2,
        priceRoom: true,
      }),
      width: 750,
      height: 108,
    },
    smallWarmUpStrip,
  ],
};
