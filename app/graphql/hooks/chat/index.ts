export * from './mutations';
export * from './query';
export * from './subscriptions';
export type * from './types';
