import type { Me } from '../records';

/** What the home tab's banner needs of the styling service: whoever asks, its answer looks the same. */
export function toServiceBanner(service?: Me['recommend_service']): Me['recommend_service'] {
  if (!service) return null;
  const {
    invite_v1_url = null,
    opened_v1_url = null,
    completed_v1_url = null,
  } = service.recommend_service_type ?? {};
  const recommend_service_type = { invite_v1_url, opened_v1_url, completed_v1_url };
  return { state: service.state, recommend_service_type };
}
