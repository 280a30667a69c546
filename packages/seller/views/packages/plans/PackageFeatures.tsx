/*
 * Draws the benefits of a package card, section by section. `fillIn` first makes a copy of the
 * card with its placeholders replaced, and both the rows and the explanations they open are fed
 * from that copy. `renderSection` then picks a way of drawing by the section’s type and priority.
 */
import { useState, type ReactNode } from 'react';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, View } from 'react-native';
import { numberOf, textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { PackageCard } from '../owner/ownerPackageActions';
import { BenefitIcon } from './BenefitIcon';
import { BenefitRow } from './BenefitRow';
import {
  benefitsIn,
  readBenefit,
  transformPackageBenefitsToFeaturesV2,
  type PackageBenefit,
  type PackageFeaturesV2,
} from './PackageBenefit';

const DEFAULT_TYPE = 'default_type';
const EXPANDABLE_TYPE = 'expandable_type';
const MAIN_PRIORITY = 'main_priority';

const VALIDITY = 'validity_v4';
/**
 * Replaced as a plain string, so only its first occurrence in a text: with 45 promoted days,
 * '#{validity} days' becomes '45 days'.
 */
const DAYS = '#{validity}';

interface Text {
  content: string;
  benefitName: string;
  selectedPlanData: PackageCard;
}

/** The package itself says for how many days it is valid. */
export const replacePlaceholders = ({ content, benefitName, selectedPlanData }: Text): string =>
  benefitName === VALIDITY
    ? content.replace(DAYS, String(numberOf(selectedPlanData.packageDetails?.promotedDays)))
    : content;

/**
 * Builds new objects throughout, so the card in the props stays as it is. `benefitsIn` also
 * unwraps the entries and drops empty ones.
 */
const fillIn = (card: PackageCard): PackageCard => ({
  ...card,
  packageBenefits: (card.packageBenefits ?? []).map((section) => ({
    ...section,
    benefits: benefitsIn(section).map((benefit) => {
      const { content, name } = readBenefit(benefit);
      // `content` has to follow the spread, or the raw text would win.
      return {
        ...benefit,
        content: replacePlaceholders({ content, benefitName: name, selectedPlanData: card }),
      };
    }),
  })),
});

interface SectionProps {
  title: string;
  benefits: readonly PackageBenefit[];
  /**
   * The whole package, not just this section: the explanation of one benefit lists the rest from
   * it.
   */
  pckg: PackageFeaturesV2;
}

const SectionTitle = ({ children }: { children: string }) =>
  children !== '' && <RoleText kind="heading">{children}</RoleText>;

/**
 * The index keeps keys apart where two benefits share an id, or have neither id nor name. Missing
 * benefits are drawn here with a cross, while `PriorityFeatureSection` leaves them out.
 */
const Rows = ({ benefits, pckg }: Omit<SectionProps, 'title'>) =>
  benefits.map((benefit, index) => (
    <BenefitRow key={`${benefit.id || benefit.name}-${index}`} benefit={benefit} pckg={pckg} />
  ));

/** What the package is bought for, each with its picture. */
const PriorityFeatureSection = ({ title, benefits, pckg }: SectionProps) => (
  <>
    <SectionTitle>{title}</SectionTitle>
    {benefits.map(
      (benefit, index) =>
        !benefit.isMissing && (
          <BenefitRow
            key={`${benefit.id || benefit.name}-${index}`}
            benefit={benefit}
            icon={<BenefitIcon benefit={benefit} />}
            pckg={pckg}
          />
        ),
    )}
  </>
);

const ExpandableFeatureSection = ({ title, ...rest }: SectionProps) => {
  // Sections are keyed by their index, so a folded one stays folded when another package brings an
  // expandable section at the same place.
  const [isOpen, setOpen] = useState(true);
  return (
    <>
      <PressArea
        accessibilityState={{ expanded: isOpen }}
        activeOpacity={0.7}
        onPress={() => setOpen(!isOpen)}
        style={styles.head}
        testID="foldFeatures"
      >
        <RoleText accessibilityRole="none" kind="heading" style={styles.title}>
          {title}
        </RoleText>
        <View style={isOpen && styles.turned}>
          <ChevronDown color={ROLES.light.text} size={20} />
        </View>
      </PressArea>
      {isOpen && <Rows {...rest} />}
    </>
  );
};

/**
 * The order of the checks decides: an expandable section folds even if it has the main priority,
 * which counts only for the default type. Types other than these two draw nothing.
 */
const renderSection = (section: AnswerFields, pckg: PackageFeaturesV2): ReactNode => {
  const props = { title: textOf(section.title), benefits: benefitsIn(section).map(readBenefit), pckg };
  if (!props.benefits.length) return null;
  if (section.type === EXPANDABLE_TYPE) return <ExpandableFeatureSection {...props} />;
  if (section.type !== DEFAULT_TYPE) return null;
  if (section.priority === MAIN_PRIORITY) return <PriorityFeatureSection {...props} />;
  return (
    <>
      <SectionTitle>{props.title}</SectionTitle>
      <Rows {...props} />
    </>
  );
};

/** What a package brings, section by section. Its card comes from `getOwnerPackageCards`. */
export const PackageFeatures = ({ selectedPlanData = {} }: { selectedPlanData?: PackageCard }) => {
  const card = fillIn(selectedPlanData);
  // Taken from the filled card. From `selectedPlanData` the explanations would still show the raw
  // placeholder.
  const pckg = transformPackageBenefitsToFeaturesV2(card);
  return (
    <View style={styles.sections} testID="packageFeatures">
      {(card.packageBenefits ?? []).map((section, index) => {
        // Called as a function so that null can be seen here. An element would be truthy even if
        // it drew nothing, and its empty wrapper would add a gap of 20.
        const drawn = renderSection(section, pckg);
        return (
          drawn && (
            <View key={index} style={styles.section}>
              {drawn}
            </View>
          )
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  sections: { rowGap: 20 },
  section: { rowGap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  title: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
});
