import type { QUERY_SUBSCRIPTION_MIGRATION_PREVIEW } from '@/api/groups/common';
import type { Answer, Member } from '@/stores/records';

type MigrationPreview = Answer<
  typeof QUERY_SUBSCRIPTION_MIGRATION_PREVIEW,
  'subscription_migration_preview'
>;

export type MigrateOption = Member<MigrationPreview, 'available_migrate_options'>;

export interface OptionActions {
  onMigrate(option: MigrateOption): void;
  onAskService(): void;
}
