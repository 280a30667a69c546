/*
 * Shows the filters that suit the chosen service, a footer that unfolds the advanced ones, and the
 * WhatsApp switch. All answers live in the shared form from useRequirementGath; only whether the
 * advanced part is open is kept here. The panels write back through onFilterHandler and setState,
 * and the switch through setState alone.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { FilterConfigPanel } from '@tavreno/common/domain/search/filters/FilterConfigPanel';
import { showAdvanceFilter } from '@tavreno/common/domain/search/filters/filterSets';
import { PgFilters } from '@tavreno/common/domain/search/filters/PgFilters';
import { RenderFooter } from '@tavreno/common/domain/search/filters/RenderFooter';
import { whatsAppFilter } from '@tavreno/common/domain/search/filters/switchRows';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { requirementGatheringConfig } from './requirementGatheringConfig';
import { useRequirementGath } from './RequirmentGatheringContext';

const { HIDE_ADVANCED_FILTERS, SHOW_ADVANCED_FILTERS } = requirementGatheringConfig.stringConstants;

/**
 * Serves both the first showing and each later turn of the switch, so the two are reported in the
 * same shape.
 */
const trackWhatsApp = (isOn: boolean): void =>
  trackEvent('TP_PSP', 'WHATSAPP_TOGGLE', { TOGGLE_STATUS: isOn ? 'ON' : 'OFF' });

/** What the home is like, and whether somebody wants to hear of new ones. */
export const BuyAdvanceFilter = ({ isDark = false }: { isDark?: boolean }) => {
  const { state, setState, appliedFilters, onFilterHandler, validationState } = useRequirementGath();
  const brands = useSuiteSelector(({ homepageBrands }) => homepageBrands);
  // Only FilterConfigPanel receives this; the PG panel is drawn without it.
  const [isAdvanced, setAdvanced] = useState(false);
  // A form that says nothing of WhatsApp counts as switched on, in the switch as in the tracking.
  const { serviceName, whatsApp = true } = state;

  // Reports the switch as it stands when the part first shows. As an effect event it may read
  // whatsApp without making the effect run again at each turn, which the switch's own handler
  // reports already.
  const begin = useEffectEvent(() => trackWhatsApp(whatsApp));
  useEffect(() => begin(), []);

  const panel = {
    filterConfig: state,
    onChange: onFilterHandler,
    sliderFilterChangeCallbacks: setState,
    appliedFilters,
    isDark,
  };
  const renderPanel = () => {
    if (serviceName === SERVICE_TYPE.PG_LC) return <PgFilters {...panel} brands={brands} />;
    // Any service but PG, buy and rent gets no panel, yet the switch below still shows.
    if (serviceName !== SERVICE_TYPE.BUY_LC && serviceName !== SERVICE_TYPE.RENT_LC) return null;
    return (
      <FilterConfigPanel {...panel} showAdvanceVelto={isAdvanced} validationState={validationState} velto />
    );
  };
  // The footer tells whether the part was open before the press, so the value is turned round
  // before it is kept.
  return (
    <View>
      {renderPanel()}
      {showAdvanceFilter(serviceName) && (
        <View style={{ marginHorizontal: 24 }}>
          <RenderFooter
            collapsText={HIDE_ADVANCED_FILTERS}
            expandText={SHOW_ADVANCED_FILTERS}
            isAdvanceFilterClicked={isAdvanced}
            isDark
            onChange={(wasAdvanced) => setAdvanced(!wasAdvanced)}
          />
        </View>
      )}
      {whatsAppFilter(
        whatsApp,
        (isOn) => {
          // The new value is passed on directly, since whatsApp still holds the old one until the
          // next render. Setting joins this one field to the form and leaves the other answers
          // alone.
          trackWhatsApp(isOn);
          setState({ whatsApp: isOn });
        },
        isDark,
      )}
    </View>
  );
};
