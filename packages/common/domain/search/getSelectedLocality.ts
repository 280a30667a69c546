interface Selection {
  service?: string;
  selectedCity?: unknown;
}

/** Where and for what is being looked: a broker's subscription comes before what somebody is just telling. */
export const getSelectedLocality = (
  gathering: Selection & { isGatheringActive?: boolean } = {},
  subscription: Selection & { isBrokerSubscriptionActive?: boolean } = {},
): Selection => {
  const chosen = subscription.isBrokerSubscriptionActive
    ? subscription
    : gathering.isGatheringActive && gathering;
  return chosen ? { service: chosen.service, selectedCity: chosen.selectedCity } : {};
};
