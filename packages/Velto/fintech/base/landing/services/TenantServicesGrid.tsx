/*
 * Lays out the services for tenants in rows of four and handles a press on each of them. The
 * filtered list from the store is padded with blank cells and cut into rows, and each real cell
 * becomes a ServiceTile. A press is tracked first, may then switch off the personal loan tag in
 * the store, and is finally handed to the parent's onClickHandler, which decides where it leads.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getProfileUuid } from '@tavreno/common/domain/accounts/UserSelectors';
import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import { SOURCES } from '@tavreno/common/frame/analytics/SOURCES';
import { EA, EC } from '@tavreno/common/frame/analytics/suiteEvents';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { StubBlock } from '@tavreno/common/ui/loaders/StubBlock';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { VELTO_IMAGES } from '../../shared/VELTO_IMAGES';
import { veltoHooksConfig } from '../../shared/veltoHooksConfig';
import type { VeltoService } from '../landingContent';
import { LandingPart } from '../parts/LandingPart';
import { VeltoActions } from '../VeltoActions';
import { getShowPlTag, VeltoLandingSelector } from '../VeltoLandingSelector';
import { formatGridData, getGridBoxWidth, isBlank, rowsOf } from './grid';
import { pressService, type OnServicePress } from './onVeltoServiceClick';
import { ServiceTile } from './ServiceTile';

interface TenantServicesGridProps {
  onClickHandler: OnServicePress;
  fromProfileScreen?: boolean;
  /** Columns go to the screen's edges; otherwise they are packed to the left. */
  isSpread?: boolean;
}

/**
 * Compares ids and not objects, because the cells that reach it from the grid are copies made by
 * formatGridData.
 */
const isPersonalLoan = ({ id }: VeltoService): boolean => id === veltoHooksConfig.PERSONAL_LOAN;

/**
 * Two rows of four in the same widths and styles as the real grid, so the columns stand in the
 * same places when the services arrive in a spread grid.
 */
const GridStub = () => (
  <View style={styles.rows}>
    {[0, 1].map((row) => (
      <View key={row} style={[styles.row, styles.spread]}>
        {[0, 1, 2, 3].map((column) => (
          <View key={column} style={styles.cell}>
            <StubBlock height={getGridBoxWidth()} radius={12} width={getGridBoxWidth()} />
            <StubBlock height={12} width={getGridBoxWidth() * 0.8} />
          </View>
        ))}
      </View>
    ))}
  </View>
);

const NoServices = () => (
  <Notice
    text="New services are on their way. Please look in again soon."
    title="Nothing on offer right now"
  />
);

/** What a tenant needs on the way into a new home and in it. */
export const TenantServicesGrid = ({
  onClickHandler,
  fromProfileScreen = false,
  isSpread = true,
}: TenantServicesGridProps) => {
  const dispatch = useDispatch();
  const services = useSuiteSelector(VeltoLandingSelector.getFilteredTenantServices);
  // Governs the personal loan tile alone; the tags of other services show regardless of it.
  const showPlTag = useSuiteSelector(getShowPlTag);
  const serviceName = useSuiteSelector(ServiceSelectors.getServiceName);
  const profileUuid = useSuiteSelector(getProfileUuid);
  // One value for both the tracking event and the handler, so the two name the same origin of a
  // press.
  const source = fromProfileScreen ? SOURCES.PROFILE_PAGE_TAVRENO_VELTO : SOURCES.VELTO_LANDING_MAIN;

  // Reads id, orderType and the URLs from the copied cell, which is enough since nothing here
  // depends on object identity.
  const open = (service: VeltoService): void => {
    trackEvent(EC.VELTO_LANDING_PAGE, EA.CLICKED, {
      hook_name: source,
      product: service.orderType,
      service: serviceName,
      profileUuid,
    });
    // Dispatched only while the flag is still on, so later presses on the personal loan send no
    // needless action. The tag goes away on the render that follows.
    if (isPersonalLoan(service) && showPlTag) dispatch(VeltoActions.togglePlTag(false));
    pressService(onClickHandler, service, source);
  };

  // Blank cells matter when the grid is spread: with five services the second row holds one tile
  // and three blanks. With six and no blanks, space-between would push the two tiles to opposite
  // edges instead of leaving them under the first two columns.
  return (
    <View style={styles.grid}>
      <KitImage source={VELTO_IMAGES.servicesDots} style={styles.dots} />
      <View style={styles.handle} />
      <LandingPart
        empty={<NoServices />}
        isEmpty={!services.length}
        request="services"
        stub={<GridStub />}
        title="Moving in, made easy"
      >
        <View style={styles.rows}>
          {rowsOf(formatGridData(services)).map((cells, row) => (
            <View key={row} style={[styles.row, isSpread && styles.spread]}>
              {cells.map((cell) =>
                isBlank(cell) ? (
                  <View key={cell.key} style={styles.cell} />
                ) : (
                  <ServiceTile
                    key={cell.id}
                    onPress={() => open(cell)}
                    service={cell}
                    showTag={showPlTag || !isPersonalLoan(cell)}
                  />
                ),
              )}
            </View>
          ))}
        </View>
      </LandingPart>
    </View>
  );
};

/**
 * The spread style must come after row to cancel its columnGap of 20. In a grid as wide as a
 * screen of 360 the row has 312, four tiles take 252, and space-between shares the remaining 60 as
 * 20 per gap, the same as when packed. In a wider parent only the spread columns move apart.
 */
const styles = StyleSheet.create({
  grid: { minHeight: 250 },
  dots: { position: 'absolute', top: 18, right: 20, width: 40, height: 40 },
  handle: {
    alignSelf: 'center',
    width: 22,
    height: 5,
    marginTop: 10,
    marginBottom: 18,
    borderRadius: 3,
    backgroundColor: VELTO_COLORS.paleGrey12,
  },
  rows: { gap: 24, paddingHorizontal: 24 },
  row: { flexDirection: 'row', columnGap: 20 },
  spread: { justifyContent: 'space-between', columnGap: 0 },
  cell: { width: getGridBoxWidth(), alignItems: 'center', gap: 8 },
});
