import type { ComponentType } from 'react';
import { ButtonsPart } from './ButtonsPart';
import { ChoicesPart } from './ChoicesPart';
import { CoachMarksPart } from './CoachMarksPart';
import { ColoursPart } from './ColoursPart';
import { CountdownsPart } from './CountdownsPart';
import { DarkKitPart } from './DarkKitPart';
import { DatesPart } from './DatesPart';
import { FieldsPart } from './FieldsPart';
import { HeadersPart } from './HeadersPart';
import { ImagesPart } from './ImagesPart';
import { ListingsPart } from './listings/ListingsPart';
import { ListingViewsPart } from './listings/ListingViewsPart';
import { RenewalPart } from './listings/RenewalPart';
import { ListsPart } from './ListsPart';
import { LoadersPart } from './LoadersPart';
import { NoticesPart } from './NoticesPart';
import { PromosPart } from './PromosPart';
import { RolesPart } from './RolesPart';
import { SectionsPart } from './SectionsPart';
import { SellerWidgetsPart } from './SellerWidgetsPart';
import { SheetsPart } from './SheetsPart';
import { SurveyPart } from './SurveyPart';
import { TextsPart } from './TextsPart';
import { ToastsPart } from './ToastsPart';
import { WebPagesPart } from './WebPagesPart';

/** The families of the kit. `name` is what the root's property `part` takes. */
export const PARTS: readonly { name: string; title: string; Part: ComponentType }[] = [
  { name: 'roles', title: 'A page of the kit', Part: RolesPart },
  { name: 'texts', title: 'Texts', Part: TextsPart },
  { name: 'colours', title: 'Colours', Part: ColoursPart },
  { name: 'images', title: 'Images', Part: ImagesPart },
  { name: 'buttons', title: 'Buttons', Part: ButtonsPart },
  { name: 'choices', title: 'Choices and chips', Part: ChoicesPart },
  { name: 'headers', title: 'Headers', Part: HeadersPart },
  { name: 'sections', title: 'Tiles and terms', Part: SectionsPart },
  { name: 'lists', title: 'Lists that grow', Part: ListsPart },
  { name: 'dates', title: 'Date picker', Part: DatesPart },
  { name: 'notices', title: 'Notices', Part: NoticesPart },
  { name: 'toasts', title: 'Toasts', Part: ToastsPart },
  { name: 'loaders', title: 'Loaders', Part: LoadersPart },
  { name: 'sheets', title: 'Sheets', Part: SheetsPart },
  { name: 'coachMarks', title: 'Coach marks', Part: CoachMarksPart },
  { name: 'fields', title: 'Fields', Part: FieldsPart },
  { name: 'dark', title: 'Dark kit', Part: DarkKitPart },
  { name: 'promos', title: 'Promotions', Part: PromosPart },
  { name: 'countdowns', title: 'Countdowns', Part: CountdownsPart },
  { name: 'seller', title: 'The seller app’s own', Part: SellerWidgetsPart },
  { name: 'listings', title: 'Listings', Part: ListingsPart },
  { name: 'listingViews', title: 'Around listings', Part: ListingViewsPart },
  { name: 'survey', title: 'A survey', Part: SurveyPart },
  { name: 'renewal', title: 'Calls about packages', Part: RenewalPart },
  { name: 'webPages', title: 'Web pages', Part: WebPagesPart },
];
