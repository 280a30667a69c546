/*
 * Shows the benefits of a bundled offer in a plan sheet: a title, and below it an icon with terms.
 * The details come from `modalData` if it holds anything, otherwise from the store, while the
 * title is taken from the store either way. The usual buy bar is switched off, so the footer is
 * empty unless the caller passes a `Button`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { STRINGS } from '../state/addonVocabulary';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { BenefitInfo } from './BenefitInfo';
import { PlanDetailModal } from './PlanDetailModal';

interface PromiseBundlingInfoModalProps {
  visible?: boolean;
  onClose?: () => void;
  /** What came with a plan. Without it, the sheet tells what can be had. */
  modalData?: AnswerFields;
  /**
   * Borrowed from the props of `PlanDetailModal`, so the two types can't drift apart.
   */
  Button?: ComponentProps<typeof PlanDetailModal>['Button'];
}

/** What is in something that is sold with the plan. */
export const PromiseBundlingInfoModal = ({
  visible = false,
  onClose,
  modalData = EMPTY_STATE.OBJECT,
  Button,
}: PromiseBundlingInfoModalProps) => {
  const promise = useSuiteSelector(TpPlanSelectors.getTpPromiseBundling);
  // The choice is for the whole object, not field by field: `modalData` with an icon but no terms
  // shows no terms from the store.
  const { infoIcon, termsAndConditions } = isEmpty(modalData) ? promise : modalData;
  return (
    <PlanDetailModal Button={Button} hidePlanBtn onClose={onClose} testID="promiseInfo" visible={visible}>
      <BaseText accessibilityRole="header" look={styles.title}>
        {textOf(promise.title) || STRINGS.ADDITIONAL_BENIFITS}
      </BaseText>
      <BenefitInfo infoIcon={infoIcon} termsAndConditions={termsAndConditions} />
    </PlanDetailModal>
  );
};

/**
 * The right margin keeps the title off the sheet's cross. That covers 15 to 45 from the right
 * edge, and the title ends at 25 + 30 = 55.
 */
const styles = StyleSheet.create({
  title: { ...Titles.t16_500, marginRight: 30, marginBottom: 20, color: COLORS.white },
});
