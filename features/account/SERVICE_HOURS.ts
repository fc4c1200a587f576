/**
 * Display text for the service hours, 9:00 to 19:00 daily.
 */
export const SERVICE_HOURS = '(周一到周日9:00-19:00)';
