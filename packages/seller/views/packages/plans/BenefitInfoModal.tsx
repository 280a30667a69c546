/*
 * Shows in a scrolling sheet what a package brings. The raw entries become benefits through
 * `readBenefit`; those whose info title equals `toolTipData` go on top with one explanation, and
 * the others that the package has follow as a list.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WINDOW_HEIGHT } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { FeatureItemIcon } from './BenefitIcon';
import { explainBenefit } from './explainBenefit';
import { readBenefit, type PackageFeaturesV2 } from './PackageBenefit';

interface BenefitInfoModalProps {
  pckg: PackageFeaturesV2;
  /** The info title of what is asked about. Empty for the package as a whole. */
  toolTipData: string;
}

/** Explains what a package brings: first what an owner has asked about, then the rest. */
export const BenefitInfoModal = ({ pckg: { featuresV2 }, toolTipData }: BenefitInfoModalProps) => {
  const benefits = featuresV2.map(readBenefit);
  // Benefits without an explanation have an empty info title too, so without the check an empty
  // `toolTipData` would match them all. Several benefits may share a title, and their texts are
  // then joined in one heading.
  const asked = toolTipData ? benefits.filter(({ infoTitle }) => infoTitle === toolTipData) : [];
  // `includes` compares by identity, which works because both lists are drawn from the same
  // `benefits`. A missing benefit is left out here but can still stand on top when asked about.
  const others = benefits.filter((benefit) => !benefit.isMissing && !asked.includes(benefit));
  return (
    <ScrollView contentContainerStyle={styles.content} style={styles.page} testID="benefitInfoModal">
      {asked.length > 0 && (
        <View style={styles.asked}>
          <RoleText kind="heading">{asked.map(({ content }) => content).join(', ')}</RoleText>
          <RoleText>{explainBenefit(toolTipData)}</RoleText>
        </View>
      )}
      {others.length > 0 && (
        <RoleText kind={asked.length ? 'body' : 'heading'} tone={asked.length ? 'quiet' : 'text'}>
          {asked.length ? 'You also get' : 'You get'}
        </RoleText>
      )}
      {others.map(({ content, isMissing }, index) => (
        <View key={index} style={styles.other}>
          <FeatureItemIcon isMissing={isMissing} />
          <RoleText style={styles.text}>{content}</RoleText>
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { maxHeight: 0.7 * WINDOW_HEIGHT, backgroundColor: ROLES.light.card },
  content: { rowGap: 12, padding: 20, paddingTop: 32 },
  asked: { rowGap: 8, paddingBottom: 8 },
  other: { flexDirection: 'row', columnGap: 10 },
  text: { flexShrink: 1 },
});
