interface Selection<Service, City> {
  service?: Service;
  selectedCity?: City;
}

/** Where and for what is being looked: a broker's subscription comes before what somebody is just telling. */
export const getSelectedLocality = <Service = string, City = unknown>(
  gathering: Selection<Service, City> & { isGatheringActive?: boolean } = {},
  subscription: Selection<Service, City> & { isBrokerSubscriptionActive?: boolean } = {},
): Selection<Service, City> => {
  const chosen = subscription.isBrokerSubscriptionActive
    ? subscription
    : gathering.isGatheringActive && gathering;
  return chosen ? { service: chosen.service, selectedCity: chosen.selectedCity } : {};
};
