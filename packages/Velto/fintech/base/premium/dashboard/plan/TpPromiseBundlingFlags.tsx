/*
 * Lists the extras bundled with the plan, each with an icon, a label and a button that explains
 * it. The store gives the keys of the extras and, apart from them, the settings that describe each
 * key; the two are joined here. One modal at the end serves the whole list and shows whichever
 * extra was pressed last.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { PromiseBundlingInfoModal } from '../../kit/PromiseBundlingInfoModal';
import { STRINGS } from '../../state/addonVocabulary';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';

/** What came with the plan beside its own benefits. */
export const TpPromiseBundlingFlags = () => {
  const keys = useSuiteSelector(TpPlanSelectors.getTpMultipleAddons);
  const settings = useSuiteSelector(TpPlanSelectors.getTpBundlingData);
  // Kept apart from `isOpen`: closing flips the flag alone, so the modal still has its text while
  // it goes away.
  const [explained, setExplained] = useState<AnswerFields>();
  const [isOpen, setOpen] = useState(false);
  // A key without settings becomes `{}` and is filtered out. With keys `a` and `b` but settings
  // for `a` alone, one flag remains.
  const benefits = keys.map((key): AnswerFields => settings[key] ?? {}).filter((one) => !isEmpty(one));
  // Comes after the hooks, which have to run in the same order on each render.
  if (!benefits.length) return null;
  // The label also serves as React key, so labels should differ within the list.
  return (
    <View style={styles.flags}>
      {benefits.map((benefit) => (
        <View key={textOf(benefit.label)} style={styles.flag}>
          <KitImage resizeMode="contain" source={textOf(benefit.icon)} style={styles.icon} />
          <BaseText look={styles.text} numberOfLines={1}>
            {STRINGS.FLAG_STRING + textOf(benefit.label)}
          </BaseText>
          <PressArea
            accessibilityLabel={`About: ${textOf(benefit.label)}`}
            hitSlop={12}
            onPress={() => {
              setExplained(benefit);
              setOpen(true);
            }}
          >
            <CircleAlert color={COLORS.white} size={14} />
          </PressArea>
        </View>
      ))}
      <PromiseBundlingInfoModal modalData={explained} onClose={() => setOpen(false)} visible={isOpen} />
    </View>
  );
};

const styles = StyleSheet.create({
  flags: { gap: 8 },
  flag: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, height: 20 },
  text: { ...SubTitles.s12_400, flexShrink: 1, color: COLORS.white },
});
