import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { fieldsOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Buttons, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { STRINGS } from '../state/addonVocabulary';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { PlanDetailModal } from './PlanDetailModal';

interface PromiseBundlingInfoModalProps {
  visible?: boolean;
  onClose?: () => void;
  /** What came with a plan. Without it, the sheet tells what can be had. */
  modalData?: AnswerFields;
}

/** What is in something that is sold with the plan. */
export const PromiseBundlingInfoModal = ({
  visible = false,
  onClose,
  modalData = EMPTY_STATE.OBJECT,
}: PromiseBundlingInfoModalProps) => {
  const promise = useSuiteSelector(TpPlanSelectors.getTpPromiseBundling);
  const { infoIcon, termsAndConditions } = isEmpty(modalData) ? promise : modalData;
  const { ctaText, link } = fieldsOf(termsAndConditions);
  const address = textOf(link);
  return (
    <PlanDetailModal hidePlanBtn onClose={onClose} testID="promiseInfo" visible={visible}>
      <BaseText accessibilityRole="header" look={styles.title}>
        {textOf(promise.title) || STRINGS.ADDITIONAL_BENIFITS}
      </BaseText>
      {(Array.isArray(infoIcon) ? infoIcon : [])
        .map(fieldsOf)
        .map(({ id, icon, header, subHeader }, index) => (
          <View key={String(id ?? index)} style={styles.row}>
            <KitImage resizeMode="contain" source={textOf(icon)} style={styles.icon} />
            <View style={styles.texts}>
              <BaseText look={styles.header}>{textOf(header)}</BaseText>
              <BaseText look={styles.text}>{textOf(subHeader)}</BaseText>
            </View>
          </View>
        ))}
      {textOf(ctaText) !== '' && (
        <PressArea
          disabled={!address}
          hitSlop={10}
          onPress={() => void openInBrowser(address)}
          role="link"
          style={styles.terms}
        >
          <BaseText look={styles.link}>{textOf(ctaText)}</BaseText>
        </PressArea>
      )}
    </PlanDetailModal>
  );
};

const styles = StyleSheet.create({
  title: { ...Titles.t16_500, marginRight: 30, marginBottom: 20, color: COLORS.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 18 },
  icon: { width: 40, height: 40 },
  texts: { flex: 1, gap: 4 },
  header: { ...Titles.t14_500, color: COLORS.white },
  text: { ...SubTitles.s12_400, lineHeight: 16, color: Generic.white80 },
  terms: { alignSelf: 'center', marginTop: 4 },
  link: { ...Buttons.b12_400_u, color: Generic.white80 },
});
