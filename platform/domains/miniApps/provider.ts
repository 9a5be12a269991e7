import { now } from '../../context';
import type { MiniApp } from './tables';

/*
 * A simulated cloud provider: nothing runs, and every step takes some time. To try errors:
 * - the access key "REFUSED" is rejected, and "NODOMAINS" belongs to an account without domains;
 * - an app with "fail" in its name fails its first build.
 */

/** In seconds. */
const CREATING = 4;
const BUILDING = 10;
const STARTING = 6;
const DELETING = 15;

export function verify(key: string, secret: string) {
  if (!key || !secret || key === 'REFUSED')
    return { verified: false, domains: [], error: 'The provider doesn’t accept this key and secret.' };
  const domains = key === 'NODOMAINS' ? [] : ['apps.harbourpine.example', 'labs.harbourpine.example'];
  return { verified: true, domains: domains.map((name) => ({ key: name, label: name, value: name })) };
}

export const firstBuildError = (name: string) =>
  /fail/i.test(name) ? 'No cluster has room for the service' : '';

export function statusOf({ deleted, build_started, build_error }: MiniApp) {
  if (deleted) return 'deleted';
  const age = now() - build_started;
  if (age < CREATING) return 'creating';
  if (age < BUILDING) return 'processing';
  return build_error ? 'error' : 'ready';
}

/** A deleted app stays listed until its resources are removed. */
export const isGone = ({ deleted }: MiniApp) => deleted > 0 && now() - deleted >= DELETING;

export function tasksOf({ name, desired_tasks, tasks_before, tasks_changed }: MiniApp) {
  if (!tasks_changed) return {};
  const isChanging = now() - tasks_changed < STARTING;
  const runningCount = isChanging ? tasks_before : desired_tasks;
  const lately = desired_tasks ? 'has started 1 tasks' : 'has stopped 1 running tasks';
  return {
    desiredCount: desired_tasks,
    pendingCount: Math.max(0, desired_tasks - runningCount),
    runningCount,
    lastEvent: `(service ${name}) ${isChanging ? lately : 'has reached a steady state'}.`,
  };
}
