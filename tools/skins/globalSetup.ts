import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { projectRoot } from './parts.ts';

/** Before tests run, and run again: the theme as the sources have it now. */
export default function setup(project: TestProject): void {
  evaluate();
  project.onTestsRerun(evaluate);
}

function evaluate(): void {
  try {
    execFileSync(process.execPath, ['--import', 'tsx', join(projectRoot, 'tools/skins/parts.ts')], {
      cwd: projectRoot,
      stdio: 'inherit',
    });
  } catch {
    // It has said which skin is broken. Only the tests that need that one shall fail.
  }
}
