/*
 * Shows a builder how many projects they have and how many leads these brought, with a breakdown
 * by month below. `BuilderStatsCard` decides between the figures, a retry and a placeholder, and
 * `Stats` reads the numbers from the store itself, so it is rendered only when there is an answer
 * to show. The card does not ask for the data on its own; it does so only when the retry is
 * pressed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Stub } from '@tavreno/common/ui/loaders/Stub';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { BuilderStatsSelectors } from '../all/export/builderStats';
import { fetchLeadStatsData } from '../all/export/emailLeadsActions';
import { updateLeadsInitialTabRevamp } from '../leadActions';
import { MonthsOfLeads } from './MonthsOfLeads';

interface FigureProps {
  count: number;
  text: string;
  onPress: () => void;
  testID: string;
}

/**
 * The whole area is one link, with the number above its caption. The caller picks the singular or
 * plural caption, so 0 gets the plural.
 */
const Figure = ({ count, text, onPress, testID }: FigureProps) => (
  <PressArea accessibilityRole="link" onPress={onPress} style={styles.figure} testID={testID}>
    <RoleText accessibilityRole="text" kind="title" tone="accent">
      {count}
    </RoleText>
    <RoleText kind="note" tone="quiet">
      {text}
    </RoleText>
  </PressArea>
);

/**
 * The two figures lead on in different ways: projects navigate to their own screen, while leads
 * dispatch an action that selects the buy service. The months appear only when there are leads and
 * at least one month to draw.
 */
const Stats = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const projects = useSellerSelector(BuilderStatsSelectors.totalProjects);
  const leads = useSellerSelector(BuilderStatsSelectors.totalLeadsReceived);
  const months = useSellerSelector(BuilderStatsSelectors.leadsStatsData);
  return (
    <>
      <View style={styles.figures}>
        <Figure
          count={projects}
          onPress={() => navigation.navigate('projects')}
          testID="builderProjects"
          text={projects === 1 ? 'Project' : 'Projects'}
        />
        <Figure
          count={leads}
          onPress={() => dispatch(updateLeadsInitialTabRevamp({ service: SELLER_CONSTANTS.SERVICE_BUY }))}
          testID="builderLeads"
          text={leads === 1 ? 'Lead' : 'Leads'}
        />
      </View>
      {leads > 0 && months.length > 0 && <MonthsOfLeads months={months} />}
    </>
  );
};

/** A builder’s projects, and how many leads they have brought. */
export const BuilderStatsCard = () => {
  const dispatch = useSellerDispatch();
  const status = useSellerSelector(BuilderStatsSelectors.getStatus);
  // What has come once stays while it is asked for again.
  const isHere = useSellerSelector((state) => BuilderStatsSelectors.getBuilderProjects(state).length > 0);
  // The order of the checks matters. Projects that are already there win over any status, so a
  // failed refresh does not replace them with the retry. A success without projects still shows
  // the figures, with their counts as they are. Any status other than success or error shows the
  // placeholder.
  const renderContent = (): ReactNode => {
    if (isHere || status === 'success') return <Stats />;
    if (status === 'error')
      return <TryAgain onPress={() => dispatch(fetchLeadStatsData())} text="Your projects didn’t load" />;
    return (
      <Stub>
        <StubBlock height={64} width="100%" />
      </Stub>
    );
  };
  return (
    <Card style={styles.card} title="Your projects">
      {renderContent()}
    </Card>
  );
};

/**
 * The smallest height of a figure, 64, equals the height of the placeholder block. Changing only
 * one of them makes the card jump more when the data arrives.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16 },
  figures: { flexDirection: 'row', columnGap: 8 },
  figure: {
    flex: 1,
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: ROLES.light.tint,
  },
});
