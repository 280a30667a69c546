/*
 * Lets a builder choose a project and one of its campaigns, and shows the figures and the
 * advertisements of that campaign. On opening, the screen asks for the slots, and the epics go on
 * from there to the projects and their names. Once a project and a slot are settled, `Figures` and
 * `Screenshots` each ask for their own data. What is chosen lives in component state, what was
 * loaded in the store. Each part has its own failure, with a way to ask again.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { AM_CONSTANTS } from './AM_CONSTANTS';
import { AMAdScreenshots } from './AMAdScreenshots';
import { AMCampaignDateDropdown } from './AMCampaignDateDropdown';
import { AMChart } from './AMChart';
import { AMProjectNameList } from './AMProjectNameList';
import { fetchAMChartsData, getAMSlotID, getAMSlotImages, type CampaignSlot } from './campaignActions';
import { isAMCampaignActive } from './campaignFigures';

const { CAMPAIGN_ACTIVE, CAMPAIGN_FIGURES, CAMPAIGN_INACTIVE, CONTACT_SALES_MSG, NO_FIGURES, NO_PKG_MSG } =
  AM_CONSTANTS;

const STATES = {
  [CAMPAIGN_ACTIVE]: { text: 'Running', tone: 'success' },
  [CAMPAIGN_INACTIVE]: { text: 'Not running', tone: 'quiet' },
} as const;

interface CampaignProps {
  projectId: number;
  slot: CampaignSlot;
}

/** The figures of other days stay out of sight, also while these are on their way. */
const Figures = ({ projectId, slot }: CampaignProps) => {
  const dispatch = useSellerDispatch();
  const { start_date: start, end_date: end, slot_id: slotId } = slot;
  // The store holds one chart at a time, together with the project and the slot it belongs to.
  const chart = useSellerSelector(({ builderStats }) => builderStats.AMProjectsChartData);
  const hasFailed = useSellerSelector(
    ({ builderStats }) => builderStats.requests.campaignChart.status === 'error',
  );
  const ask = (): void => void dispatch(fetchAMChartsData(projectId, start, end, slotId));
  // `void` keeps the effect from returning the dispatched action, which React would take for a
  // cleanup function. The effect depends on the single values and not on `slot`, so a new slot
  // object with the same contents doesn't ask again.
  useEffect(
    () => void dispatch(fetchAMChartsData(projectId, start, end, slotId)),
    [dispatch, projectId, start, end, slotId],
  );
  // Checked before the failure, so figures that are already here stay when a repeated request
  // fails. The strict comparison works because the epic copies both ids from the action sent
  // above, so their types match too. No days is an answer as well and gets its own text.
  if (chart?.projectId === projectId && chart.slotId === slotId)
    return chart.days.length ? <AMChart data={chart.days} /> : <RoleText tone="quiet">{NO_FIGURES}</RoleText>;
  if (hasFailed) return <TryAgain onPress={ask} text="The figures didn’t load" />;
  return (
    <Loading style={styles.loading}>
      <ActivityIndicator color={ROLES.light.accent} />
    </Loading>
  );
};

const Screenshots = ({ projectId, slot: { slot_id: slotId } }: CampaignProps) => {
  const dispatch = useSellerDispatch();
  const hasFailed = useSellerSelector(
    ({ builderStats }) => builderStats.requests.adScreenshots.status === 'error',
  );
  const ask = (): void => void dispatch(getAMSlotImages({ projectId, slotId }));
  // Asks again whenever the project or the slot changes.
  useEffect(() => void dispatch(getAMSlotImages({ projectId, slotId })), [dispatch, projectId, slotId]);
  return hasFailed ? <TryAgain onPress={ask} text="The ads didn’t load" /> : <AMAdScreenshots />;
};

/** One project’s campaigns, the newest first. */
const ProjectCampaigns = ({ projectId }: { projectId: number }) => {
  // The shared empty array keeps its identity. A new `[]` would look like a change each time the
  // selector runs.
  const slots = useSellerSelector(
    ({ builderStats }) => builderStats.AMProjectsData?.[projectId] ?? EMPTY_STATE.ARRAY,
  ) as readonly CampaignSlot[];
  // A position in `slots`, not an id. It goes back to 0 with another project, because the screen
  // gives this component the project's id as `key`.
  const [index, setIndex] = useState(0);
  const [isListShown, setListShown] = useState(false);
  // If a reloaded list is shorter than before, the position may point past its end, and the first
  // campaign is shown instead. `slots.indexOf(slot)` below then marks that one in the dropdown.
  const slot = slots[index] ?? slots[0];
  if (!slot)
    return (
      <RoleText style={styles.inset} tone="quiet">
        {NO_FIGURES}
      </RoleText>
    );
  // Judges the shown campaign alone, wrapped as the record that `isAMCampaignActive` takes. With a
  // booked first slot and a finished second one, choosing the second says "Not running".
  const { text, tone } =
    STATES[isAMCampaignActive({ [projectId]: [slot] }) ? CAMPAIGN_ACTIVE : CAMPAIGN_INACTIVE];
  return (
    <>
      <Card style={styles.card}>
        <View style={styles.heading}>
          <View style={styles.dates}>
            <AMCampaignDateDropdown
              dateList={slots}
              selectedIndex={slots.indexOf(slot)}
              setDateListVisibility={setListShown}
              setSelectedIndex={setIndex}
              showDateDropDownList={isListShown}
            />
          </View>
          <RoleText kind="note" style={styles.state} testID="campaignState" tone={tone}>
            {text}
          </RoleText>
        </View>
        <Figures projectId={projectId} slot={slot} />
      </Card>
      <Screenshots projectId={projectId} slot={slot} />
    </>
  );
};

/**
 * An empty list of names may mean that there are no projects or that no answer has come yet.
 * `isHere` therefore accepts it only after the request for names has succeeded, and wants the
 * slots as well.
 */
const useCampaigns = () => {
  const dispatch = useSellerDispatch();
  const ask = (): void => void dispatch(getAMSlotID());
  useEffect(() => void dispatch(getAMSlotID()), [dispatch]);
  const projects = useSellerSelector(({ builderStats }) => builderStats.AMProjectsNameMap);
  // What has come once stays while it is asked for again.
  const isHere = useSellerSelector(
    ({ builderStats: { AMProjectsData: slots, AMProjectsNameMap: names, requests } }) =>
      slots !== undefined && (names.length > 0 || requests.campaignNames.status === 'success'),
  );
  // One failure of the two is enough, since the screen needs both the slots and the names.
  const hasFailed = useSellerSelector(({ builderStats: { requests } }) =>
    [requests.campaigns, requests.campaignNames].some(({ status }) => status === 'error'),
  );
  return { projects, isHere, hasFailed, ask };
};

/** How the advertisements for a builder’s projects fare. */
export const AudienceMaximizerScreen = () => {
  const { projects, isHere, hasFailed, ask } = useCampaigns();
  // Undefined until a tag is pressed.
  const [chosen, setChosen] = useState<number>();
  // The first project stands in while nothing is chosen, and also when the chosen one is no longer
  // in the list.
  const project = projects.find(({ id }) => id === chosen) ?? projects[0];
  // `failed` gets the function to ask again, or false. After the first full load it stays false,
  // so a failed repeat doesn't take the page away. With everything loaded and still no project,
  // the notice about the package appears.
  return (
    <Screen
      contentStyle={[styles.page, !project && styles.middle]}
      failed={!isHere && hasFailed && ask}
      loading={!isHere}
      testID="campaignPage"
      title={CAMPAIGN_FIGURES}
    >
      {project ? (
        <>
          <AMProjectNameList selectedProject={project.id} setSelectedProject={([id]) => setChosen(id)} />
          <ProjectCampaigns key={project.id} projectId={project.id} />
        </>
      ) : (
        <Notice testID="noCampaign" text={CONTACT_SALES_MSG} title={NO_PKG_MSG} />
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { rowGap: 16, paddingVertical: 16, backgroundColor: ROLES.light.page },
  middle: { justifyContent: 'center' },
  inset: { marginHorizontal: 16 },
  card: { marginHorizontal: 16, rowGap: 12 },
  heading: { flexDirection: 'row', columnGap: 12 },
  dates: { flex: 1 },
  state: { lineHeight: 40 },
  loading: { height: 370, justifyContent: 'center' },
});
