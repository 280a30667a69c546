/*
 * Lists fixed questions, each answered by a sample card. On opening, and when the service changes,
 * it fetches that service's suggested leads into the store, where the sample cards look to decide
 * whether they lead anywhere. The screen reads no leads itself.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { fetchSuggestedLeads } from '../leadActions';
import { BonusLeadSampleCard } from './BonusLeadSampleCard';
import type { BonusLeadsRoutes } from './bonusLeadsRoutes';
import { SUGGESTED } from './SUGGESTED';

const { SERVICE_BUY, SERVICE_RENT } = SELLER_CONSTANTS;

/**
 * Everything but the question is spread onto BonusLeadSampleCard, so the field names must match
 * its props. The question doubles as React key and must be unique. A suffix brings its own leading
 * space or punctuation, as the card adds none: 'Write to yours' and ' while there is time.' join
 * to one sentence.
 */
const QUESTIONS = [
  {
    question: 'What is a bonus lead?',
    ans: 'Somebody who looks for a home like yours, but hasn’t asked you yet. You get them for free.',
    clickableText: 'See your bonus leads',
    clickableTextSuffix: '.',
  },
  {
    question: 'How do I reach them?',
    ans: 'Press “Say Hi”. They get your request to chat, and you can talk as soon as they answer.',
    highlightSayHi: true,
  },
  {
    question: 'How long can I write to them?',
    ans: 'Each card tells when its offer ends.',
    clickableText: 'Write to yours',
    clickableTextSuffix: ' while there is time.',
    highlightExpiryDate: true,
  },
] as const;

/** Answers what sellers ask about bonus leads. */
export const BonusLeadsFaqScreen = ({
  route: { params },
}: {
  route: { params?: BonusLeadsRoutes['BONUS_LEADS_FAQ'] };
}) => {
  const dispatch = useSellerDispatch();
  // Missing params, or a service other than rent, fall back to buy, so the fetch and the cards
  // agree on one service.
  const service = params?.service === SERVICE_RENT ? SERVICE_RENT : SERVICE_BUY;
  // The answers lead on to them, if there are any.
  useEffect(() => void dispatch(fetchSuggestedLeads({ service })), [dispatch, service]);
  return (
    <Screen contentStyle={styles.page} testID="bonusLeadsFaq" title={SUGGESTED.SCREEN}>
      {QUESTIONS.map(({ question, ...answer }) => (
        <View key={question} style={styles.question}>
          <RoleText kind="heading">{question}</RoleText>
          <BonusLeadSampleCard {...answer} serviceName={service} />
        </View>
      ))}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { rowGap: 32, paddingTop: 16, paddingHorizontal: 16 },
  question: { rowGap: 12 },
});
