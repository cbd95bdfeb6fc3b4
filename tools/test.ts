// `npm test`. The bundler works on one core, so the web app is built beside the logic tests.
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { buildWebApp, isUpToDate, webBuild } from './webApp/build'

/** Gives its exit code. */
async function run(script: string): Promise<number> {
  const [code] = await once(spawn('npm', ['run', script], { stdio: 'inherit' }), 'exit')
  return code ?? 1
}

const logic = run('test:logic')
try {
  if (!isUpToDate(webBuild)) await buildWebApp(webBuild)
} finally {
  process.exitCode = await logic
}
process.exitCode ||= await run('test:browser')
