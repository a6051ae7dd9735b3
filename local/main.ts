import { startServices } from './startServices'

const port = Number(process.env.EXPO_PUBLIC_LOCAL_PORT ?? 4310)

async function main() {
  const services = await startServices({
    port,
    host: process.env.TAVRIX_HOST,
    appPort: Number(process.env.TAVRIX_APP_PORT ?? 8081),
    appFolder: process.env.TAVRIX_APP_FOLDER,
    dataFile: process.env.TAVRIX_DATA_FILE ?? '.local-data/cloud.json',
    busySaturday: process.env.TAVRIX_BUSY === '1',
  })
  console.log(`Local services: ${services.address} (odds, live updates, accounts, documents)`)
  let stopping = false
  const stop = async () => {
    if (stopping) return
    stopping = true
    await services.close()
    process.exit(0)
  }
  process.on('SIGINT', stop)
  process.on('SIGTERM', stop)
}

main().catch((error: Error) => {
  console.error(error.message)
  process.exit(1)
})
