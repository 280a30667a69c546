/*
 * Reads the picture and the two texts of the insights page from the landing page configuration and
 * hands them to the form. Texts that aren't configured fall back to the constants here.
 */
import { ConfigSelectors } from '../../shared/configReducer';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { OwnerInsightsForm } from './OwnerInsightsForm';

const TITLE = 'Know what your property is worth';
const SUBTITLE = 'Prices, demand and rents in your locality';

/** The page of which the landing page speaks. Its words come from the same place. */
export const InsightsScreen = () => {
  const { insightsPageImageUrl, insightsPageText1, insightsPageText2 } = useSellerSelector(
    ConfigSelectors.getLandingPageConfig,
  );
  // The picture may be configured as plain text or under `mobile`, and the plain text goes first.
  // With neither, the form draws no picture.
  return (
    <OwnerInsightsForm
      insightsPageImageUrl={textOf(insightsPageImageUrl) || textOf(fieldsOf(insightsPageImageUrl).mobile)}
      insightsPageText1={textOf(insightsPageText1) || TITLE}
      insightsPageText2={textOf(insightsPageText2) || SUBTITLE}
    />
  );
};
