import { CustomerPhotoRow } from '@/features/community/kit/CustomerPhotoRow';
import { showCustomerCard } from '../customer-card/showCustomerCard';
import type { Sections } from '../feed/Section';
import { MemberFloats, MemberFooter, MemberPhotos } from '../member/memberPhotos';
import type { LaterMemberKey } from '../member/sectionOrders';
import { NonMemberFashionCases } from '../non-member/NonMemberFashionCases';
import { NonMemberHomeFloatHover } from '../non-member/NonMemberHomeFloatHover';
import { NonMemberHomeFooter } from '../non-member/NonMemberHomeFooter';
import { CommunityTitle, NonMemberPhotoFeed } from '../non-member/NonMemberPhotoFeed';
import {
  FirstPersonalClosetSection,
  PersonalClosetSection,
} from '../non-member/PersonalClosetSection';
import type { LaterNonMemberKey } from '../non-member/sectionOrders';
import { HomeActivitiesSection } from '../sections/banners/HomeActivitiesSection';
import { HomeFashionTopicsSection } from '../sections/catalogue/HomeFashionTopicsSection';
import { HomeHolidayEnsembleSection } from '../sections/catalogue/HomeHolidayEnsembleSection';
import { HomeJustInStockSection } from '../sections/catalogue/HomeJustInStockSection';
import { HomeNewArrivalSection } from '../sections/catalogue/HomeNewArrivalSection';
import { HomeOccasionSection } from '../sections/catalogue/HomeOccasionSection';
import { WeatherForecastPanel } from '../weather/WeatherForecastPanel';
import { weatherAnimations } from '../weather/weatherAnimations';

/**
 * What the home's first screen can do without. Only `useLaterHome` may reach it: in a browser,
 * whatever the home imports must be read before anything is drawn.
 */
export const laterHome = {
  memberSections: {
    Activities: HomeActivitiesSection,
    SpecialOccasion: HomeHolidayEnsembleSection,
    Collections: HomeFashionTopicsSection,
    Occasions: HomeOccasionSection,
    NewArrival: HomeNewArrivalSection,
    JustInStock: HomeJustInStockSection,
    CustomerPhotos: MemberPhotos,
  } satisfies Sections<LaterMemberKey>,
  MemberFloats,
  MemberFooter,
  WeatherForecastPanel,
  weatherAnimations,

  nonMemberSections: {
    PersonalClosetMustHave: FirstPersonalClosetSection,
    PersonalClosetOccasion: PersonalClosetSection,
    PersonalClosetColorList: PersonalClosetSection,
    FashionCases: NonMemberFashionCases,
    CustomerPhotoHeader: CommunityTitle,
    Bottom: NonMemberPhotoFeed,
  } satisfies Sections<LaterNonMemberKey>,
  NonMemberHomeFloatHover,
  NonMemberHomeFooter,

  PhotoRow: CustomerPhotoRow,
  showCustomerCard,
};
