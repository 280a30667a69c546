/*
 * Draws a card with a broker’s years in business, description and parent broker, each read from
 * the firm in the state. The values are brought to text first, and an empty text leaves its row
 * out. `Fact` draws a plain row, while `Description` keeps its own state for folding and
 * unfolding.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { getExperience } from '../../shared/getExperience';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getFirm } from './getFirm';

const { DESCRIPTION, EXPERIENCE, PARENT_BROKER, YEARS } = SELLER_CONSTANTS;

/**
 * Looked up by the text that `getExperience` gives. '0' and '1' have wordings of their own; '5'
 * isn’t listed, so it becomes '5' followed by `YEARS`.
 */
const FIRST_YEARS: Readonly<Record<string, string>> = { 0: 'Less than a year', 1: '1 year' };

const Fact = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.fact}>
    <RoleText kind="note" style={styles.label} tone="quiet">
      {label}
    </RoleText>
    <RoleText>{text}</RoleText>
  </View>
);

const Description = ({ text }: { text: string }) => {
  // Starts folded at two lines. Once pressed, `numberOfLines` is undefined, which lifts the limit,
  // and the next press folds it again.
  const [morePressed, setMorePressed] = useState(false);
  return (
    <View style={styles.fact}>
      <RoleText kind="note" style={styles.label} tone="quiet">
        {DESCRIPTION}
      </RoleText>
      <RoleText numberOfLines={morePressed ? undefined : 2} testID="profileDescription">
        {text}
      </RoleText>
      <PressArea hitSlop={12} onPress={() => setMorePressed(!morePressed)} style={styles.more}>
        <RoleText tone="accent">{morePressed ? 'Less' : 'More'}</RoleText>
      </PressArea>
    </View>
  );
};

/** What a broker has told of themselves. Who has told nothing has no such card. */
export const BrokerFacts = () => {
  const firm = useSellerSelector(getFirm);
  const experience = getExperience(firm.in_business_since);
  // Both are compared with '' further down, so they must be texts and not undefined.
  const [description, parent] = [textOf(firm.description), textOf(firm.parent_broker_name)];
  // Experience is a text here, so '0' counts as present and a broker in their first year keeps the
  // card. A number 0 would hide it.
  if (!experience && !description && !parent) return null;
  return (
    <Card style={styles.card} testID="brokerFacts">
      {experience !== '' && (
        <Fact label={EXPERIENCE} text={FIRST_YEARS[experience] ?? `${experience} ${YEARS}`} />
      )}
      {description !== '' && <Description text={description} />}
      {parent !== '' && <Fact label={PARENT_BROKER} text={parent} />}
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { rowGap: 12 },
  fact: { rowGap: 2 },
  label: FONTS.getFontStyle('600'),
  more: { alignSelf: 'flex-start' },
});
