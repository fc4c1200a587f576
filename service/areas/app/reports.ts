import type { Area } from '../../core/Area';

/** Crashes, sign-in milestones, feedback and viewability. The request log is their only record. */
export const reports: Area = {
  routes(service) {
    for (const path of ['/static/err', '/static/sigerr']) service.get(path, async () => ({}));
    for (const path of ['/native/app/feedback', '/', '/recommend_service']) {
      service.post(path, async () => ({}));
    }
  },
};
