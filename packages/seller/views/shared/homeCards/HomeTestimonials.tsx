/*
 * Shows the fixed testimonials in the home form of the row.
 */
import { dashboardData } from './dashboardData';
import { OwnerTestimonials } from './OwnerTestimonials';

export const HomeTestimonials = () => <OwnerTestimonials data={dashboardData} isDashboardFlow />;
